import type { TextKey } from '@/model/translate';
type Kind = {
  decelerationRate: number;
  refreshEvent: string;
  /** Whether a swipe to a reel that is still being processed counts as a view. */
  countsUnfinished: boolean;
  empty?: TextKey;
};

export type PlayerKind = 'feed' | 'forYou';

export const playerKinds: Record<PlayerKind, Kind> = {
  feed: { decelerationRate: 0.01, refreshEvent: 'reels_screen_perform_refresh', countsUnfinished: true },
  forYou: {
    decelerationRate: 0.9,
    refreshEvent: 'reels_for_you_perform_refresh',
    countsUnfinished: false,
    empty: 'No videos found matching your filters',
  },
};
