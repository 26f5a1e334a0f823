export const LottieAnimationName = {
  hotlike: 'hotlike',
  coins: 'coins',
  heart: 'heart',
  jackpot: 'jackpot',
  travel: 'travel',
  travel2: 'travel2',
  explodingHeart: 'explodingHeart',
  boost: 'boost',
  tap: 'tap',
  sparkle: 'sparkle',
  loading: 'loading',
  heartLoading: 'heartLoading',
} as const;

export type LottieAnimationName = keyof typeof LottieAnimationName;
