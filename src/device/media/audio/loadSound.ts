import { createAudioPlayer } from 'expo-audio';
import { durationOf, type LoadSound } from './loadSound.types';

export const loadSound: LoadSound = (url, onStatus) => {
  const player = createAudioPlayer(url);
  const listener = player.addListener(
    'playbackStatusUpdate',
    ({ playing, didJustFinish, duration, error }) => {
      // Else the next seek alone would set it going.
      if (didJustFinish) player.pause();
      onStatus({ isPlaying: playing && !didJustFinish, hasFailed: !!error, duration: durationOf(duration) });
    },
  );
  let isUnloaded = false;

  return {
    async playFromStart() {
      await player.seekTo(0);
      if (!isUnloaded) player.play();
    },
    stop: () => player.pause(),
    unload() {
      isUnloaded = true;
      listener.remove();
      player.pause();
      player.remove();
      player.release();
    },
  };
};
