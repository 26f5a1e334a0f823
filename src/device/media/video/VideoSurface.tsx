import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appLogger } from '@/device/log';
import { FAILED, type VideoStatus, type VideoSurfaceProps } from './VideoSurface.types';

const SECONDS_BETWEEN_POSITIONS = 0.25;

function loadingOf({ status, duration }: VideoPlayer): Partial<VideoStatus> {
  if (status === 'error') return FAILED;
  return status === 'readyToPlay' ? { isLoaded: true, duration: duration * 1000 } : {};
}

export function VideoSurface({
  ref,
  source,
  fit,
  loop = false,
  muted = false,
  controls = false,
  onFirstFrame,
  onStatus,
}: VideoSurfaceProps) {
  const player = useVideoPlayer(source);
  const [hasFrame, setHasFrame] = useState(false);
  const timeUpdateEventInterval = onStatus ? SECONDS_BETWEEN_POSITIONS : 0;

  useImperativeHandle(ref, () => ({ play: () => player.play(), pause: () => player.pause() }), [player]);
  useEffect(() => {
    Object.assign(player, { loop, muted, timeUpdateEventInterval });
  }, [player, loop, muted, timeUpdateEventInterval]);

  useEventListener(player, 'playingChange', ({ isPlaying }) => onStatus?.({ isPlaying }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onStatus?.({ position: currentTime * 1000 }));
  useEventListener(player, 'statusChange', ({ error }) => {
    if (error) appLogger.error('Could not load a video', error.message);
    onStatus?.(loadingOf(player));
  });
  // A file can be loaded before anybody listens.
  useEffect(() => onStatus?.(loadingOf(player)), [player, onStatus]);

  // Android may tell of a first frame again, as after a seek.
  function showFrame() {
    if (!hasFrame) onFirstFrame?.();
    setHasFrame(true);
  }

  return (
    <VideoView
      player={player}
      nativeControls={controls}
      contentFit={fit}
      // The default surface ignores opacity and round corners.
      surfaceType="textureView"
      onFirstFrameRender={showFrame}
      style={[StyleSheet.absoluteFill, { opacity: hasFrame || controls ? 1 : 0 }]}
    />
  );
}
