import { durationOf, type LoadSound } from './loadSound.types';

const CHANGES = ['durationchange', 'play', 'pause', 'ended', 'error'];

export const loadSound: LoadSound = (url, onStatus) => {
  const audio = new Audio(url);
  audio.preload = 'metadata';

  function report() {
    const hasFailed = !!audio.error;
    onStatus({ isPlaying: !audio.paused && !hasFailed, hasFailed, duration: durationOf(audio.duration) });
  }
  for (const change of CHANGES) audio.addEventListener(change, report);

  return {
    async playFromStart() {
      audio.currentTime = 0;
      await audio.play().catch((error: unknown) => {
        const wasStopped = error instanceof DOMException && error.name === 'AbortError';
        if (!wasStopped) throw error;
      });
    },
    stop: () => audio.pause(),
    unload() {
      for (const change of CHANGES) audio.removeEventListener(change, report);
      audio.pause();
      audio.removeAttribute('src');
      audio.load();
    },
  };
};
