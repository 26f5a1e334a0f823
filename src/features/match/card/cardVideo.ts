import type { MatchingMember } from '@/api/types';
import type { Maybe, Some } from '@/model/maybe';

type Member = {
  matchVideo: Maybe<Some<NonNullable<MatchingMember['matchVideo']>, 'approved' | 'url'>>;
  latestReel: Maybe<{ url: Maybe<string> }>;
};

export type CardVideo = { source: string; fit: 'contain' | 'cover' };

/** A match video is shown whole, a reel fills the card. Without either, the card shows the photo. */
export function cardVideo({ matchVideo, latestReel }: Member): CardVideo | undefined {
  if (matchVideo?.approved && matchVideo.url) return { source: matchVideo.url, fit: 'contain' };
  return latestReel?.url ? { source: latestReel.url, fit: 'cover' } : undefined;
}
