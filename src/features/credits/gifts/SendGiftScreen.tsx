/*
 * Lets a member send another one credits together with a message. SendGiftScreen holds the amount
 * and the text; the gift boxes and the input change them, and both go down to SendControl, which
 * owns the purchase. As the text lives in the screen and not in the control, a refused purchase
 * leaves it in the input for another try. The balance check follows the chosen amount, because the
 * amount is the price handed to useCreditSpend on each render.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SEND_GIFT } from '@/api/main/credits';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { useMeQuery } from '@/core/members/useMe';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { useCreditSpend } from '@/features/credits/spend/useCreditSpend';
import type { Maybe } from '@/model/maybe';
import { getShortName } from '@/model/member/names';
import { emojisToColons } from '@/model/text/emoji';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { Touchable } from '@/ui/controls/Touchable';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';
import { GiftGlyph } from './GiftGlyph';
import { GiftsHero } from './GiftsHero';

/** Any kind of member record will do. */
type Receiver = {
  /**
   * The one field that must be there, since it addresses the gift. The others serve the name and
   * the picture, and may be missing.
   */
  _id: string;
  username?: string;
  profile?: Maybe<{ firstName?: Maybe<string> }>;
  profilePhoto?: Maybe<{ thumbnailUrl?: Maybe<string>; blurhash?: Maybe<string> }>;
};

type Props = { user: Receiver };

declare module '@/core/navigation/routes' {
  interface Routes {
    SendGiftScreen: Props;
  }
}

/**
 * These numbers are the price, the label and the React key of the boxes at once, so they have to
 * differ from one another.
 */
const AMOUNTS = [100, 300, 500, 1000];

export function SendGiftScreen({ user }: Props) {
  const { t } = useLocale();
  const { paperBg } = useTheme();
  // Has to be one of AMOUNTS. With another start value no box would be marked, yet SendControl
  // would offer to send that amount.
  const [credits, setCredits] = useState(100);
  const [message, setMessage] = useState('');
  const name = getShortName(user);
  // Used twice on the input, as the visible label and as the accessible name. For a member called
  // jonas it reads "Type a message for jonas".
  const label = `${t('Type a message for')} ${name}`;

  return (
    <GiftsHero>
      <ScrollScreen>
        <Col alignItems="center" rowGap={18}>
          <StyledText
            role="heading"
            size={20}
            weight={900}
            align="center"
          >{`${t('Send A Gift To')} ${name}`}</StyledText>
          <MemberAvatar member={{ profilePhoto: user.profilePhoto }} size={110} />
          <Row role="radiogroup" colGap={10}>
            {AMOUNTS.map((amount) => (
              <GiftBox
                key={amount}
                credits={amount}
                selected={amount === credits}
                onSelect={() => setCredits(amount)}
              />
            ))}
          </Row>
          <StyledTextInput
            mode="flat"
            backgroundColor={paperBg}
            multiline
            label={label}
            aria-label={label}
            value={message}
            onChangeText={setMessage}
          />
          <SendControl user={user} credits={credits} message={message} />
        </Col>
      </ScrollScreen>
    </GiftsHero>
  );
}

/**
 * Keeps no state: the screen compares each amount with the chosen one, so exactly one box is
 * marked as long as the choice is in AMOUNTS.
 */
function GiftBox({
  credits,
  selected,
  onSelect,
}: {
  credits: number;
  selected: boolean;
  onSelect: () => void;
}) {
  const { colors } = useTheme();

  function choose() {
    hapticImpactLight();
    audioClick3();
    onSelect();
  }

  return (
    <Touchable role="radio" aria-checked={selected} onPress={choose} style={styles.box}>
      <GiftGlyph faded={!selected} />
      <StyledText weight={700} color={selected ? colors.primary : colors.gray}>
        {credits}
      </StyledText>
    </Touchable>
  );
}

/**
 * Draws one of four things: the pending view until the own member record is there, a line about
 * missing credits, the button, or the same button disabled during a purchase. With 500 credits, an
 * amount of 1000 gives "You do not have 1000 credits.", while 500 gives the button.
 */
function SendControl({ user, credits, message }: Props & { credits: number; message: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  // The message is converted to colon codes just before it travels, so "For you 🌹" is sent as "For
  // you :rose:" while the input keeps the emoji.
  const { enough, running, spend } = useCreditSpend({
    price: credits,
    document: SEND_GIFT,
    variables: { toUserId: user._id, message: emojisToColons(message), credits },
    success: `${t('You sent a gift with')} ${credits} ${t('credits')} ${t('to')} ${getShortName(user)}!`,
    event: 'send_gift',
    eventProperties: { gift: credits },
    closes: 'own',
  });

  if (!me) return <Pending error={error} onRetry={refetchMe} />;
  // A purchase under way is left out here, because the balance may drop below the price before it
  // is over. Without the check on running, the text about missing credits could replace the button
  // in the middle of a successful purchase.
  if (!enough && !running)
    return (
      <StyledText
        color={colors.gray}
        align="center"
      >{`${t('You do not have')} ${credits} ${t('credits')}.`}</StyledText>
    );
  return (
    <Button
      kind="primary"
      title={`${verbPhrase(t, 'Send', `${credits} ${t('credits')}`)} ${t('now!')}`}
      width="100%"
      disabled={running}
      onPress={spend}
    />
  );
}

const styles = StyleSheet.create({ box: { minWidth: 50, alignItems: 'center', gap: 2 } });
