import type { PostAudience } from '@/api/enums';
import type { Destination } from '@/api/types';
import { flatDate, isReadable } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { translateIfKnown, type Translate } from '@/model/translate';

export type DestinationLocation = NonNullable<Destination['location']>;

export const AUDIENCES = ['PUBLIC', 'FRIENDS', 'FOLLOWERS', 'MATCHES'] as const satisfies PostAudience[];

export const audienceText = (audience: Maybe<PostAudience>, t: Translate) =>
  translateIfKnown(t, (audience ?? 'PUBLIC').toLowerCase());

/** Its last day has ended, here. */
export const isPast = ({ toDate }: Pick<Destination, 'toDate'>) =>
  isReadable(toDate) && flatDate(toDate) < flatDate(Date.now());
