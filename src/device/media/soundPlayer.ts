import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Else every click would take the audio focus, and pause the music that the member is listening to. */
export const mixWithOtherApps = () => setAudioModeAsync({ interruptionMode: 'mixWithOthers' });

/** Plays one of the app's sound files on a player of its own, which is released when the sound has ended. */
export async function playOnce(file: number) {
  const player = createAudioPlayer(file);
  try {
    await new Promise<void>((resolve, reject) => {
      player.addListener('playbackStatusUpdate', ({ error, didJustFinish }) => {
        if (error) reject(new Error(error));
        else if (didJustFinish) resolve();
      });
      player.play();
    });
  } finally {
    player.remove();
    player.release();
  }
}
