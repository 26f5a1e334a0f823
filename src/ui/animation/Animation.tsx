import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRepeat } from '@/core/timers';
import { LottiePlayer } from '@/device/views/LottiePlayer';
import type { LottieSource } from '@/device/views/LottiePlayer.types';

const START_DELAY = 200;

export type AnimationProps = {
  source: LottieSource;
  /** False only delays the start by a moment. */
  autoPlay: boolean;
  loop: boolean;
  width: number;
  height: number;
  margin?: number;
  marginTop?: number;
  speed?: number;
};

/** Plays a Lottie document. It is decoration: screen readers skip it, and presses go through to what it overlaps. */
export function Animation({
  source,
  autoPlay,
  loop,
  width,
  height,
  margin = 0,
  marginTop = margin,
  speed = 1,
}: AnimationProps) {
  const [playing, setPlaying] = useState(autoPlay);
  useRepeat(() => setPlaying(true), playing ? null : START_DELAY);

  return (
    <View aria-hidden style={[styles.box, { width, height, margin, marginTop }]}>
      <LottiePlayer source={source} playing={playing} loop={loop} speed={speed} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } });
