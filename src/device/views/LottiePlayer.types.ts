import type { AnimationObject } from 'lottie-react-native';

/** Fetches a Lottie document, which is no part of the first bundle. */
export type LottieSource = () => Promise<{ default: AnimationObject }>;

/** The player fills its parent, and leaves it empty while loading or when loading fails. */
export type LottiePlayerProps = { source: LottieSource; playing: boolean; loop: boolean; speed: number };
