import { ActivityIndicator } from 'react-native';
import Animated, { BounceIn, FadeIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';

type Props = { size?: 'large' | 'small'; color?: string; margin?: number };

/** The large one waits a moment before it shows, so that a quick load shows none. */
export function Spinner({ size = 'large', color, margin }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  if (size === 'small') {
    return (
      <Animated.View entering={BounceIn}>
        <ActivityIndicator aria-label={t('Loading...')} size="small" color={color ?? colors.pink} />
      </Animated.View>
    );
  }
  return (
    <Animated.View accessible role="progressbar" aria-label={t('Loading...')} entering={FadeIn.delay(600)}>
      <LottieAnimation animationName="loading" autoPlay loop width={100} height={100} margin={margin} />
    </Animated.View>
  );
}
