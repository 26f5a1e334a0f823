import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appLogger } from '@/device/log';
import type { LottiePlayerProps } from './LottiePlayer.types';

export function LottiePlayer({ source, playing, loop, speed }: LottiePlayerProps) {
  const view = useRef<LottieView>(null);
  const [document, setDocument] = useState<AnimationObject>();

  useEffect(() => {
    source().then(
      (loaded) => setDocument(loaded.default),
      (error) => appLogger.error('Failed to load an animation', error),
    );
  }, [source]);

  useEffect(() => {
    if (document && playing) view.current?.play();
  }, [document, playing]);

  if (!document) return null;
  return (
    <LottieView ref={view} source={document} loop={loop} speed={speed} style={StyleSheet.absoluteFill} />
  );
}
