import type { ReelFragment } from '@/api/types';
import { REELS_AMOUNT } from '@/core/constants';

export type Slot = { key: string; reel?: ReelFragment };

/** The reels, then empty places up to ten. */
export const toSlots = (reels: readonly ReelFragment[]) =>
  Array.from({ length: Math.max(REELS_AMOUNT, reels.length) }, (_, place): Slot => {
    const reel = reels.at(place);
    return { key: reel?._id ?? String(place), reel };
  });

export const slotRows = {
  keyOf: ({ key }: Slot) => key,
  kindOf: ({ reel }: Slot) => (reel ? 'reel' : 'empty'),
};
