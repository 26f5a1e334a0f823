import { StyleSheet } from 'react-native';
import type { ReceivedGift } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { getShortName } from '@/model/member/names';
import { colonsToEmoji } from '@/model/text/emoji';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { GiftGlyph } from './GiftGlyph';
import { agoText } from './giftTexts';
import { MessageText } from './MessageText';

type Props = { gift: ReceivedGift };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    GiftModal: Props;
  }
}

export function GiftModal({ gift: { byUser, credits, claimed, claimedDate, message } }: Props) {
  const { t } = useLocale();
  const track = useTrack();

  function thank(userId: string) {
    leaveDialogs(() => navigate('ChatScreen', { userId }));
    track('gift_say_thank_you');
  }

  if (!byUser) return null;
  return (
    <PaperModal>
      <Col padding={5} alignItems="center" style={styles.yielding}>
        <DialogTitle align="center">{`${t('You received a gift from')} ${getShortName(byUser)}`}</DialogTitle>
        <MemberAvatar member={byUser} size={50} />
        <GiftGlyph />
        <StyledText weight={600} align="center">
          {claimed
            ? `${t('You collected')} ${credits} ${t('credits')} · ${agoText(claimedDate, t)}`
            : `${t('You received')} ${credits} ${t('credits')}!`}
        </StyledText>
        <MessageText>{`"${colonsToEmoji(message ?? '')}"`}</MessageText>
        <Button kind="accent" title={t('Say thank you?')} width="100%" onPress={() => thank(byUser._id)} />
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ yielding: { flexShrink: 1 } });
