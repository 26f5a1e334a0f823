import type { PeopleFilter } from '@/api/types';
import type { Maybe } from '@/model/maybe';

/** A bound of the people filter at its end means no limit. */
export const FILTER_ENDS = {
  distance: 500,
  age: { min: 18, max: 65 },
  length: { min: 90, max: 209 },
  weight: { min: 30, max: 100 },
};

const countedLists = [
  'genders',
  'sexuality',
  'hereTo',
  'relationshipStatus',
  'eyeColor',
  'hairColor',
  'tattoo',
  'beard',
  'kids',
  'smoking',
  'alcohol',
  'languages',
  'etnicity',
  'religion',
  'zodiac',
] as const;

const isNarrowed = (min: Maybe<number>, max: Maybe<number>, ends: { min: number; max: number }) =>
  (min ?? ends.min) > ends.min || (max || ends.max) < ends.max;

/** How many criteria narrow the people filter. A range counts once. */
export function activeFilters(filter: Maybe<Partial<PeopleFilter>>) {
  if (!filter) return 0;
  return [
    filter.distance != null && filter.distance < FILTER_ENDS.distance,
    isNarrowed(filter.minAge, filter.maxAge, FILTER_ENDS.age),
    isNarrowed(filter.minLength, filter.maxLength, FILTER_ENDS.length),
    isNarrowed(filter.minWeight, filter.maxWeight, FILTER_ENDS.weight),
    ...countedLists.map((list) => filter[list]?.length),
  ].filter(Boolean).length;
}
