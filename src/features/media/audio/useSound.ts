import { useEffect, useRef, useState } from 'react';
import { showToast } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { loadSound } from '@/device/media/audio/loadSound';
import type { Sound, SoundStatus } from '@/device/media/audio/loadSound.types';

const LOADING: SoundStatus = { isPlaying: false, hasFailed: false };

/** Holds the sound at `url` until the address changes or its owner goes. */
export function useSound(url: string) {
  const sound = useRef<Sound>(undefined);
  const [status, setStatus] = useState(LOADING);

  useEffect(() => {
    const loaded = loadSound(url, (next) => {
      if (next.hasFailed) appLogger.debug('Failed to load sound');
      setStatus(next);
    });
    sound.current = loaded;
    return () => {
      sound.current = undefined;
      loaded.unload();
      setStatus(LOADING);
    };
  }, [url]);

  function startPlaying() {
    if (status.hasFailed) return;
    sound.current?.playFromStart().catch((error: unknown) => {
      appLogger.debug('Failed to play sound', error);
      showToast('Error playing audio', 'error');
    });
  }

  return { ...status, startPlaying, stopPlaying: () => sound.current?.stop() };
}
