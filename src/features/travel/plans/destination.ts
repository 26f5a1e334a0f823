import type { PostAudience } from '@/api/enums';
import type { Destination } from '@/api/types';
import { namesOf } from '@/features/profile/location/place';
import { isReadable } from '@/model/dates';
import type { Maybe } from '@/model/maybe';

export type DestinationLocation = NonNullable<Destination['location']>;

export const AUDIENCES = ['PUBLIC', 'FRIENDS', 'FOLLOWERS', 'MATCHES'] as const satisfies PostAudience[];

/** The key of an audience's translation. */
export const audienceKey = (audience: Maybe<PostAudience>) => (audience ?? 'PUBLIC').toLowerCase();

/** "Paris, , France": a missing part keeps its place. */
export const placeText = (place: Parameters<typeof namesOf>[0]) => Object.values(namesOf(place)).join(', ');

/** To the moment, not to the day. */
export const isPast = ({ toDate }: Pick<Destination, 'toDate'>) =>
  isReadable(toDate) && new Date(toDate).getTime() < Date.now();
