/*
 * Supplies the two pieces laid over the picture of an offer screen: the countdown to its end and
 * the member's balance. Both take their values as props and keep no state. Their texts are white
 * with a black shadow, to stay legible on a photo.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { StyledText } from '@/ui/text/StyledText';
import { Counter } from '@/ui/widgets/Counter';

/**
 * The end is the key of the Counter, so a changed end mounts a new one instead of leaving the old
 * one with state from the former date.
 */
export function OfferCountdown({ end }: { end: Maybe<string> }) {
  const { t } = useLocale();
  const { white } = useTheme().colors;
  return (
    <>
      <StyledText
        size={28}
        weight={700}
        color={white}
        shadow="black"
        align="center"
        maxFontSizeMultiplier={1.3}
      >
        {t('Expires soon!')}
      </StyledText>
      <Counter key={end} expiresDate={end} textSize={24} color={white} textShadow="black" />
    </>
  );
}

/**
 * Used for the height of the row and for its offset, so its lower edge meets that of the header:
 * with a header of 300 the row starts at 264.
 */
const BALANCE_HEIGHT = 36;

/** Stands in the lower left corner of the header. */
export function OfferBalance({ credits, headerHeight }: { credits: Maybe<number>; headerHeight: number }) {
  // A balance of 0 is falsy and therefore shows "N/A", the same as an unknown one.
  const { t } = useLocale();
  const { white, orange } = useTheme().colors;
  return (
    <View style={[styles.balance, { top: headerHeight - BALANCE_HEIGHT }]}>
      <CustomIcon iconLib="FontAwesome" iconName="dollar" size={18} color={orange} />
      <StyledText color={white} shadow="black">{`${t('Your credits')}:`}</StyledText>
      <StyledText size={20} weight={700} color={white} shadow="black">
        {credits || t('N/A')}
      </StyledText>
    </View>
  );
}

/**
 * Without pointer events the row doesn't catch touches meant for what lies beneath it.
 */
const styles = StyleSheet.create({
  balance: {
    position: 'absolute',
    left: 25,
    height: BALANCE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    pointerEvents: 'none',
  },
});
