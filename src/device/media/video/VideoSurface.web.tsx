import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef, useSyncExternalStore } from 'react';
import { appLogger } from '@/device/log';
import { FAILED, type VideoSurfaceProps } from './VideoSurface.types';

const TOUCHES = ['pointerup', 'touchend', 'keydown'];

function onTouch(listener: () => void) {
  for (const touch of TOUCHES) window.addEventListener(touch, listener, true);
  return () => TOUCHES.forEach((touch) => window.removeEventListener(touch, listener, true));
}

/** Browsers refuse to play with sound before the page has been touched. */
const useSoundAllowed = () =>
  useSyncExternalStore(onTouch, () => navigator.userActivation?.hasBeenActive ?? true);

function play(video: HTMLVideoElement | null) {
  video?.play().catch((error: DOMException) => {
    // A pause that overtakes the start is no fault.
    if (error.name !== 'AbortError') appLogger.warn('Could not play a video', error);
  });
}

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
    return { play: () => play(video), pause: () => video?.pause() };
  }, []);
  // Not a property: a covered list ends its rows' effects and runs them again on the same element.
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    video.src = typeof source === 'number' ? Asset.fromModule(source).uri : source;
    return () => unload(video);
  }, [source]);

  function fail() {
    appLogger.warn('Could not load a video', element.current?.error?.message);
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
