import type { LottieSource } from '@/device/views/LottiePlayer.types';
import type { LottieAnimationName } from './LottieAnimationName';

const JACKPOT_ANIMATION: LottieSource = () => import('@assets/animations/jackpot.json');
const SPARKLE_ANIMATION: LottieSource = () => import('@assets/animations/sparkle.json');
const TAP_ANIMATION: LottieSource = () => import('@assets/animations/tap.json');

/** The bars of a playing voice clip. It has no name: give it to `Animation` as its `source`. */
export const AUDIO_PLAYING_ANIMATION: LottieSource = () => import('@assets/animations/audioPlaying.json');

export const namedDocuments: Record<LottieAnimationName, LottieSource> = {
  hotlike: () => import('@assets/animations/hotlike.json'),
  coins: () => import('@assets/animations/coins.json'),
  heart: () => import('@assets/animations/heart.json'),
  jackpot: JACKPOT_ANIMATION,
  travel: () => import('@assets/animations/travel.json'),
  travel2: () => import('@assets/animations/travel2.json'),
  explodingHeart: () => import('@assets/animations/explodingHeart.json'),
  boost: () => import('@assets/animations/boost.json'),
  tap: TAP_ANIMATION,
  sparkle: SPARKLE_ANIMATION,
  loading: () => import('@assets/animations/loading.json'),
  heartLoading: () => import('@assets/animations/heartLoading.json'),
};
