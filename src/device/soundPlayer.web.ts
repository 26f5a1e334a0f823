import { Asset } from 'expo-asset';

/** Plays one of the app's sound files; the browser lets go of the element when the sound has ended. */
export async function playOnce(file: number) {
  await new Audio(Asset.fromModule(file).uri).play();
}
