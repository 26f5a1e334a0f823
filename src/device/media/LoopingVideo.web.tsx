import { Asset } from 'expo-asset';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { appLogger } from '@/device/log';
import type { LoopingVideoProps } from './LoopingVideo.types';

export function LoopingVideo({ source, playing, style }: LoopingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const element = video.current;
    if (!playing || !element) return;
    // A browser that saves power may refuse.
    element.play().catch((error) => appLogger.warn('Could not play a clip', error));
    return () => element.pause();
  }, [playing]);

  return (
    <View aria-hidden style={[style, { pointerEvents: 'none' }]}>
      <video
        ref={video}
        src={Asset.fromModule(source).uri}
        muted
        loop
        playsInline
        disablePictureInPicture
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}
