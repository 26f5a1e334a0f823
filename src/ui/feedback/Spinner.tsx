import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { BounceIn, FadeIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { usePassed } from '@/core/timers';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';

type Props = { size?: 'large' | 'small'; color?: string };

const PATIENCE = 600;
const SIZE = 100;

/** The large one waits a moment before it shows, so that a quick load shows none. */
export function Spinner({ size = 'large', color }: Props) {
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
    <View accessible role="progressbar" aria-label={t('Loading...')} style={styles.room}>
      <Wheel />
    </View>
  );
}

/** The animation is worth its setting up only where there is something to wait for. */
function Wheel() {
  return (
    usePassed(PATIENCE) && (
      <Animated.View entering={FadeIn}>
        <LottieAnimation animationName="loading" autoPlay loop width={SIZE} height={SIZE} />
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({ room: { minWidth: SIZE, minHeight: SIZE } });
