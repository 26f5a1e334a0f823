import { Asset } from 'expo-asset';

/** That is for the browser to decide. */
export async function mixWithOtherApps() {}

/** Plays one of the app's sound files; the browser lets go of the element when the sound has ended. */
export async function playOnce(file: number) {
  await new Audio(Asset.fromModule(file).uri).play();
}
