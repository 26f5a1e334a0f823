/*
 * Draws the pressable face of a gift in the lists, one kind for the receiver and one for the
 * sender. A received gift is claimed by the first press and shown in GiftModal once that succeeds;
 * when it is claimed already, a press goes straight to the dialog. A sent gift opens the sender's
 * own message instead and claims nothing. Both faces share Status for the small lines below the
 * icon.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { CLAIM_GIFT, GIFTS_BADGE, RECEIVED_GIFTS } from '@/api/main/credits';
import type { ReceivedGift, SentGift } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import { runOnBalance } from '@/features/credits/spend/balanceChanges';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Col } from '@/ui/layout/Col';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { GiftGlyph } from './GiftGlyph';
import { agoText } from './giftTexts';
import { MessageText } from './MessageText';

export function ReceivedFace({ gift }: { gift: ReceivedGift }) {
  const { t } = useLocale();
  const client = useApolloClient();
  // Guards against a double press: a second one during a running claim must not send the mutation
  // again.
  const [attempt] = useOneAtATime();
  const show = () => openModal('GiftModal', { gift });
  // The gift list and the badge are fetched again after the claim, as both depend on which gifts
  // are still closed. The dialog opens through onSuccess, so a refused claim shows no gift. It
  // gets the record from the render that was pressed, which still says unclaimed.
  const claim = () =>
    attempt(() =>
      runOnBalance(
        client,
        CLAIM_GIFT,
        { giftId: gift._id },
        { refetch: [RECEIVED_GIFTS, GIFTS_BADGE], onSuccess: show },
      ),
    );

  return (
    <Touchable onPress={gift.claimed ? show : claim} style={styles.face}>
      <GiftGlyph faded={gift.claimed} />
      {gift.claimed ? (
        <Status gift={gift} />
      ) : (
        <StyledText size={14} weight={700} align="center">
          {t('Open now!')}
        </StyledText>
      )}
    </Touchable>
  );
}

export function SentFace({ gift }: { gift: SentGift }) {
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={() => openModal('ContentModal', { content: <OwnMessage gift={gift} /> })}
      style={styles.face}
    >
      <CustomIcon
        iconLib="Ion"
        iconName="gift"
        size={30}
        color={gift.claimed ? colors.gray : colors.primary}
      />
      <Status gift={gift} />
    </Touchable>
  );
}

/**
 * An opened gift gives three lines, such as "Opened", "3d ago" and "300 credits"; a closed one
 * gives two, without a date. The text of a line is its React key, which works because the lines of
 * one gift differ.
 */
function Status({ gift }: { gift: ReceivedGift | SentGift }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const state = gift.claimed ? [t('Opened'), agoText(gift.claimedDate, t)] : [t('Not opened')];
  return [...state, `${gift.credits} ${t('credits')}`].map((line) => (
    <StyledText key={line} size={12} color={colors.gray} align="center">
      {line}
    </StyledText>
  ));
}

/**
 * The message is stored with colon codes and turned back into emoji here. A gift without a message
 * shows an empty text under the title.
 */
function OwnMessage({ gift }: { gift: SentGift }) {
  const { t } = useLocale();
  return (
    <Col alignItems="center">
      <DialogTitle align="center">{t('Your message')}</DialogTitle>
      <MessageText>{colonsToEmoji(gift.message ?? '')}</MessageText>
    </Col>
  );
}

const styles = StyleSheet.create({ face: { width: 80, alignItems: 'center' } });
