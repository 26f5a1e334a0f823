import type { Maybe } from '@/model/maybe';

/** By how its path begins, in the order in which they are tried. */
const places = ['user-reels/', 'user/', 'gifts', 'promote-reel', 'my-reels', 'match', 'snapflirt'] as const;

export type Place = (typeof places)[number];

/** Where a notification leads, with the id or username that follows in its path; nothing for any other path. */
export function readActionUrl(actionUrl: Maybe<string>) {
  const path = actionUrl?.replace(/^\//, '') ?? '';
  const place = places.find((beginning) => path.startsWith(beginning));
  return place && { place, value: path.replaceAll(place.endsWith('/') ? place : `${place}/`, '') };
}
