import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { appLogger } from '@/device/log';
import { playMedia, useSoundAllowed } from '@/device/media/playback.web';
import { FAILED, type VideoSurfaceProps } from './VideoSurface.types';

/** A removed element would keep its decoder until it is collected. */
function unload(video: HTMLVideoElement) {
  video.removeAttribute('src');
  video.load();
}

export function VideoSurface({
  ref,
  source,
  fit,
  loop,
  muted,
  controls,
  onFirstFrame,
  onStatus,
}: VideoSurfaceProps) {
  const element = useRef<HTMLVideoElement>(null);
  const soundAllowed = useSoundAllowed();

  useImperativeHandle(ref, () => {
    const video = element.current;
    return { play: () => playMedia(video), pause: () => video?.pause() };
  }, []);
  // Not a property: a covered list ends its rows' effects and runs them again on the same element.
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    video.src = typeof source === 'number' ? Asset.fromModule(source).uri : source;
    return () => unload(video);
  }, [source]);

  function fail() {
    appLogger.error('Could not load a video', element.current?.error?.message);
    onStatus?.(FAILED);
  }

  return (
    <video
      ref={element}
      loop={loop}
      muted={muted || !soundAllowed}
      controls={controls}
      preload="auto"
      playsInline
      disablePictureInPicture
      onLoadedMetadata={() => onStatus?.({ isLoaded: true })}
      onDurationChange={({ currentTarget: { duration } }) =>
        onStatus?.({ duration: Number.isFinite(duration) ? duration * 1000 : null })
      }
      onLoadedData={() => onFirstFrame?.()}
      onPlaying={() => onStatus?.({ isPlaying: true })}
      onPause={() => onStatus?.({ isPlaying: false })}
      onTimeUpdate={({ currentTarget }) => onStatus?.({ position: currentTarget.currentTime * 1000 })}
      onError={fail}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
