import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { BounceIn, FadeIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useRepeat } from '@/core/timers';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';

type Props = { size?: 'large' | 'small'; color?: string; margin?: number };

const PATIENCE = 600;
const SIZE = 100;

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
    <View accessible role="progressbar" aria-label={t('Loading...')} style={{ ...styles.room, margin }}>
      <Wheel />
    </View>
  );
}

/** The animation is worth its setting up only where there is something to wait for. */
function Wheel() {
  const [due, setDue] = useState(false);
  useRepeat(() => setDue(true), due ? null : PATIENCE);
  return (
    due && (
      <Animated.View entering={FadeIn}>
        <LottieAnimation animationName="loading" autoPlay loop width={SIZE} height={SIZE} />
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({ room: { minWidth: SIZE, minHeight: SIZE } });
