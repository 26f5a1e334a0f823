import type { PostAudience } from '@/api/enums';
import type { Destination, DestinationInput, LocationInput } from '@/api/types';
import { positionOf } from '@/model/member/distances';
import { namesOf, pickedLocationOf } from '@/model/member/place';
import { colonsToEmoji, emojisToColons } from '@/model/text/emoji';
import type { DestinationLocation } from './destination';

/** What the editor holds. */
export type Draft = {
  place: LocationInput | undefined;
  fromDate: Date;
  toDate: Date;
  notes: string;
  audience: PostAudience;
  push: boolean;
  email: boolean;
};

/** A position that was stored to the metre doesn't go back so. */
function placeOf(location: DestinationLocation): LocationInput {
  const names = namesOf(location);
  const point = positionOf(location.geo?.coordinates);
  return point ? pickedLocationOf({ ...names, point }) : names;
}

export function draftOf(destination: Destination | undefined): Draft {
  const { location, fromDate, toDate, description, audience, push, email } = destination ?? {};
  const now = Date.now();
  return {
    place: location ? placeOf(location) : undefined,
    fromDate: new Date(fromDate ?? now),
    toDate: new Date(toDate ?? now),
    notes: colonsToEmoji(description ?? ''),
    audience: audience ?? 'PUBLIC',
    push: push ?? true,
    email: email ?? false,
  };
}

/** Nothing without a place. */
export const inputOf = ({
  place,
  fromDate,
  toDate,
  notes,
  ...choices
}: Draft): DestinationInput | undefined =>
  place && {
    location: place,
    fromDate: fromDate.toISOString(),
    toDate: toDate.toISOString(),
    description: emojisToColons(notes),
    ...choices,
  };
