/*
 * Sells a boost or a spotlight at a reduced price for as long as the member's offer runs. The
 * Offer object brings the texts, the purchase and the name of the date field to read; OfferScreen
 * takes the end from the member record and uses it for the countdown, the self-closing and the
 * check on a press. Without a running offer the screen closes after five seconds.
 */
import picture from '@assets/boost-offer-header.jpg';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { isRunning } from '@/features/credits/running';
import { type CreditSpend, useCreditSpend } from '@/features/credits/spend/useCreditSpend';
import { SECOND } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { OfferBalance, OfferCountdown } from './headerParts';

export type Offer = {
  /**
   * Names the field of the own member record that holds the end of this offer.
   */
  endField: 'boostOfferExpireDate' | 'spotlightOfferExpireDate';
  titleLines: TextKey[];
  headline: TextKey;
  texts: TextKey[];
  button: TextKey;
  /**
   * The price is left out of the type, so an offer can't bring its own; the screen adds
   * OFFER_PRICE.
   */
  purchase: Omit<CreditSpend<unknown, Record<string, never>>, 'price'>;
};

/**
 * The text "Now only 150 credits!" below repeats this number as a fixed translation key, so both
 * have to change together.
 */
const OFFER_PRICE = 150;
/**
 * Goes to the header and to the balance in it, which computes its place from the same height.
 */
const HEADER_HEIGHT = 300;
const SELF_CLOSE_DELAY = 5 * SECOND;

/** Without an offer the screen goes by itself. One that ends while the member looks on leaves it open. */
function useSelfClose(end: Maybe<string>) {
  const close = useClose();
  // The timer calls the close function of the latest render this way, without close being a
  // dependency that would restart the countdown on a render.
  const leave = useEffectEvent(() => close());
  // Runs when the end changes, not when time passes, so an offer that lapses on the open screen
  // starts no timer. Before the member record is there, the end is undefined and the timer does
  // start; a running end that arrives within the five seconds clears it through the cleanup.
  useEffect(() => {
    if (isRunning(end)) return;
    const timer = setTimeout(() => leave(), SELF_CLOSE_DELAY);
    return () => clearTimeout(timer);
  }, [end]);
}

export function OfferScreen({ endField, titleLines, headline, texts, button, purchase }: Offer) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const { me, error, refetchMe } = useMeQuery();
  // Price and closes stand after the spread, so they win over fields of the same name in the
  // purchase.
  const { balance, spend } = useCreditSpend({ ...purchase, price: OFFER_PRICE, closes: 'own' });
  const end = me?.[endField];
  useSelfClose(end);

  // Asks about the moment one second ahead: with 0.5 seconds left, the offer counts as over and
  // the press closes the screen. Before the member record is loaded a press does nothing, since it
  // isn't known yet whether there is an offer.
  function buy() {
    // After the offer the server takes the full price. Its last second, without a counter, is given up too.
    if (isRunning(end, Date.now() + SECOND)) void spend();
    else if (me) close();
  }

  return (
    <HeroScreen
      picture={picture}
      height={HEADER_HEIGHT}
      title={titleLines.map((line) => t(line)).join('\n')}
      titleBottom={55}
      caption={<OfferCountdown end={end} />}
      overlay={<OfferBalance credits={balance} headerHeight={HEADER_HEIGHT} />}
    >
      <ScrollScreen>
        <Col alignItems="center" rowGap={16}>
          {!me && error && <ErrorAlert error={error} onRetry={refetchMe} />}
          <StyledText size={18} weight={700} align="center">
            {`${t(headline)} ${t('Available for a limited time.')}`}
          </StyledText>
          <Paper backgroundColor={colors.darkPurple} padding={14} borderRadius={12} rowGap={10}>
            {texts.map((text) => (
              <StyledText key={text} size={15} align="center" color={colors.darkPurpleText}>
                {t(text)}
              </StyledText>
            ))}
          </Paper>
          <Col padding={0} alignItems="center" rowGap={2}>
            <StyledText size={22} weight={800} align="center">
              {t('Now only 150 credits!')}
            </StyledText>
            <StyledText size={14} align="center">
              {t('Regular price 300 credits.')}
            </StyledText>
          </Col>
          <Button kind="accent" title={t(button)} width="100%" onPress={buy} />
          <Touchable onPress={close} style={styles.later}>
            <StyledText color={colors.gray}>{t('Maybe later')}</StyledText>
          </Touchable>
        </Col>
      </ScrollScreen>
    </HeroScreen>
  );
}

/**
 * The negative margin takes back part of the row gap, so the padding can enlarge the touch area
 * without pushing the link far from the button.
 */
const styles = StyleSheet.create({ later: { padding: 12, marginTop: -8 } });
