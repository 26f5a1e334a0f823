import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { LinearGradient } from '@/device/views/LinearGradient';

const fade = ['rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0.5)', 'transparent'] as const;

type Props = {
  height?: number;
  /** Texts have been scrolled beneath: the band hides them too. */
  covering?: boolean;
};

/** Darkens the head of a picture, so that a white line on it can be read. */
export function TopShade({ height = 50, covering }: Props) {
  return (
    <View style={[styles.band, { height }]}>
      {covering && <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.ground, styles.fill]} />}
      <LinearGradient colors={fade} style={styles.fill} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  ground: { backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  fill: StyleSheet.absoluteFill,
});
