import { StyleSheet } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import type { Translate } from '@/model/translate';
import { JACKPOT_WIN_IMAGE } from '@/ui/imageSources';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

export const jackpotTexts = (credits: number, t: Translate) => [
  t('You won the jackpot!'),
  `${credits} ${t('Credits!')}`,
];

/** Covers the sheet until the screen is left. */
export function JackpotOverlay({ credits }: { credits: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const side = useWidth() - 20;
  const [headline, amount] = jackpotTexts(credits, t);
  return (
    <Animated.View role="alert" entering={BounceIn} style={styles.overlay}>
      <Picture
        source={JACKPOT_WIN_IMAGE}
        fit="contain"
        style={{ width: side, height: side, flexShrink: 1 }}
      />
      <OnPicture>
        <StyledText size={26} weight={900} color={colors.white} align="center">
          {headline}
        </StyledText>
        <StyledText size={32} weight={900} color={colors.orange} align="center">
          {amount}
        </StyledText>
      </OnPicture>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    padding: 10,
    paddingBottom: 50,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
});
