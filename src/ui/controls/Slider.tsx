import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';
import { arrowKeys } from '@/device/system/keyboard';
import { grabbedThumb, type Scale, withThumbAt } from './sliderValues';

type Props = {
  scale: Scale;
  /** One thumb, or the two of a range. */
  values: readonly number[];
  /** What screen readers call each thumb. */
  labels: string[];
  width: number;
  /** Of the chosen stretch. */
  color: string;
  /** When a thumb is let go, or moved by a key. */
  onChange: (values: number[]) => void;
};

const THUMB = 28;

export function Slider({ scale, values, labels, width, color, onChange }: Props) {
  const { sliderInactiveBg, colors } = useTheme();
  const [dragged, setDragged] = useState<number[]>();
  // The gesture's own translation counts only from where it was recognised, which a quick finger has long left.
  const touchedAt = useSharedValue(0);
  const perPixel = (scale.max - scale.min) / (width - THUMB);
  const placeOf = (value: number) => Math.min(Math.max(value - scale.min, 0) / perPixel, width - THUMB);

  function after({ x }: { x: number }) {
    const moved = x - touchedAt.get();
    const start = scale.min + (touchedAt.get() - THUMB / 2) * perPixel;
    const thumb = grabbedThumb(values, start, moved);
    const held = values[thumb] ?? start;
    // A thumb that was grabbed off its centre doesn't jump; one far from the finger comes to it.
    const from = Math.abs(held - start) <= THUMB * perPixel ? held : start;
    return withThumbAt(values, thumb, from + moved * perPixel, scale);
  }

  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-2, 2])
    .failOffsetY([-12, 12])
    .onBegin(({ x }) => touchedAt.set(x))
    .onUpdate((event) => setDragged(after(event)))
    .onEnd((event, released) => released && onChange(after(event)))
    .onFinalize(() => setDragged(undefined));

  const shown = dragged ?? values;
  const [left = 0, right = 0] = (shown.length > 1 ? shown : [scale.min, ...shown]).map(placeOf);
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={[styles.slider, { width }]}>
        <View style={[styles.track, { backgroundColor: sliderInactiveBg, borderColor: colors.gray }]}>
          <View style={[styles.stretch, { left, width: right - left, backgroundColor: color }]} />
        </View>
        {shown.map((value, thumb) => (
          <Thumb
            key={thumb}
            label={labels[thumb]}
            value={value}
            scale={scale}
            left={placeOf(value)}
            onStep={(steps) => onChange(withThumbAt(values, thumb, value + steps * scale.step, scale))}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

type ThumbProps = {
  label?: string;
  value: number;
  scale: Scale;
  left: number;
  onStep: (steps: number) => void;
};

const SPOKEN_STEPS = [{ name: 'increment' }, { name: 'decrement' }];

function Thumb({ label, value, scale, left, onStep }: ThumbProps) {
  const { colors } = useTheme();
  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={scale.min}
      aria-valuemax={scale.max}
      aria-valuenow={value}
      accessibilityActions={SPOKEN_STEPS}
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...arrowKeys((across) => across !== 0 && onStep(across))}
      style={[styles.thumb, { left, backgroundColor: colors.white, borderColor: colors.gray }]}
    />
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', alignSelf: 'center', cursor: 'pointer' },
  track: { height: 8, marginHorizontal: THUMB / 2, borderRadius: 4, borderWidth: 1, overflow: 'hidden' },
  stretch: { position: 'absolute', height: '100%' },
  thumb: { position: 'absolute', width: THUMB, height: THUMB, borderRadius: THUMB / 2, borderWidth: 1 },
});
