import { type ReactNode, useId, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';
import { RawTouches } from '@/device/views/RawTouches';
import type { TouchPoint } from '@/device/views/RawTouches.types';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { claimPress } from '@/ui/controls/claimPress';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { AT_REST, cueOpacity, type Gesture, offsetBetween, readCue, readGesture } from './gestures';

type Props = { showsFeedback: boolean; onGesture: (gesture: Gesture) => void };

/** Reads the touches on a card. The drag is its own state, so that the card isn't redrawn for it. */
export function GestureLayer({ showsFeedback, onGesture }: Props) {
  const id = useId();
  const touch = useRef<{ from: TouchPoint; since: number }>(undefined);
  const [offset, setOffset] = useState(AT_REST);
  const cue = readCue(offset);

  function start(from: TouchPoint) {
    touch.current = { from, since: Date.now() };
  }

  function move(to: TouchPoint) {
    if (touch.current && showsFeedback) setOffset(offsetBetween(touch.current.from, to));
  }

  function reset() {
    touch.current = undefined;
    setOffset(AT_REST);
  }

  function end(to: TouchPoint) {
    const began = touch.current;
    reset();
    const gesture = began && readGesture(offsetBetween(began.from, to), Date.now() - began.since);
    if (gesture && (gesture !== 'tap' || claimPress(id))) onGesture(gesture);
  }

  return (
    <>
      <RawTouches testID="card-touches" start={start} move={move} end={end} cancel={reset} />
      <View style={[styles.feedback, { opacity: cueOpacity(offset.y) }]}>
        {cue === 'hotLike' && <HotLikeCue />}
      </View>
      <View style={[styles.feedback, { opacity: cueOpacity(offset.x) }]}>
        {cue === 'yes' && <YesCue />}
        {cue === 'no' && <NoCue />}
      </View>
    </>
  );
}

function Zooming({ children }: { children: ReactNode }) {
  return (
    <Animated.View testID="drag-cue" entering={ZoomIn} exiting={ZoomOut}>
      {children}
    </Animated.View>
  );
}

function HotLikeCue() {
  return (
    <Zooming>
      <LottieAnimation animationName="hotlike" autoPlay loop width={180} height={180} margin={-50} />
    </Zooming>
  );
}

function YesCue() {
  return (
    <Zooming>
      <LottieAnimation animationName="heartLoading" autoPlay loop width={120} height={120} />
    </Zooming>
  );
}

function NoCue() {
  const { colors } = useTheme();
  return (
    <Zooming>
      <GradientIcon iconLib="FontAwesome6" iconName="xmark" size={120} gradients={colors.gradientPrimary} />
    </Zooming>
  );
}

const styles = StyleSheet.create({
  feedback: { position: 'absolute', top: 300, width: '100%', alignItems: 'center', pointerEvents: 'none' },
});
