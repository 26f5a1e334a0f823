/*
 * Decides whether a profile fits what a seeker asks for: gender, stated traits, age, length,
 * weight and distance. A setting left open, as an empty list or a bound at the end of its range,
 * is skipped, so that a profile silent on it still fits. `openFilter` gives both the starting
 * filter and the ends that bounds are compared with, which keeps the two in step. Distance is
 * measured only if the seeker has a position and has set a limit below the end.
 */
import { FILTER_ENDS } from '../../../src/model/member/activeFilters';
import type * as Schema from '../../generated/schema';
import { kmApart, positionOf } from '../places/locations';

/**
 * The schema's filter with each field required and never null, so that the checks below need no
 * fallback.
 */
export type PeopleFilter = { [Name in keyof Schema.PeopleFilter]-?: NonNullable<Schema.PeopleFilter[Name]> };

/** Every bound at the end of its range, which means no limit. */
export const openFilter = (): PeopleFilter => ({
  distance: FILTER_ENDS.distance,
  minAge: FILTER_ENDS.age.min,
  maxAge: FILTER_ENDS.age.max,
  minLength: FILTER_ENDS.length.min,
  maxLength: FILTER_ENDS.length.max,
  minWeight: FILTER_ENDS.weight.min,
  maxWeight: FILTER_ENDS.weight.max,
  genders: [],
  sexuality: [],
  hereTo: [],
  relationshipStatus: [],
  eyeColor: [],
  hairColor: [],
  tattoo: [],
  beard: [],
  kids: [],
  smoking: [],
  alcohol: [],
  languages: [],
  etnicity: [],
  religion: [],
  zodiac: [],
});

const ends = openFilter();

/**
 * The lists that have the same name in the filter and in the profile, so that one loop can compare
 * them. Gender isn't among them, as it is `genders` in one and `gender` in the other, and falls
 * back on `lookingFor`.
 */
const sameNamedLists = [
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

type Described = Omit<Schema.Profile, 'birthDate'> & { birthDate?: Date };
type Seeker = { filter: PeopleFilter; profile: Pick<Schema.Profile, 'location' | 'lookingFor'> };

/**
 * Whole years in UTC, less one while this year's birthday is still to come. Months count from 0,
 * so 15 June is 515 and 16 June 516: born on 1965-06-16, someone is 65 - 1 = 64 on 2030-06-15.
 * Born on 29 February (129), one turns a year older on 1 March (201) in a common year.
 */
export function ageOn(day: Date, birthDate: Date) {
  const dayOfYear = (date: Date) => date.getUTCMonth() * 100 + date.getUTCDate();
  const years = day.getUTCFullYear() - birthDate.getUTCFullYear();
  return dayOfYear(day) < dayOfYear(birthDate) ? years - 1 : years;
}

/** None at the end of the range, and none for a seeker who has no position to measure from. */
export const distanceLimitKm = ({ filter, profile }: Seeker) =>
  filter.distance < ends.distance && positionOf(profile.location) ? filter.distance : undefined;

function inRange(
  filter: PeopleFilter,
  measure: 'Age' | 'Length' | 'Weight',
  value: number | null | undefined,
) {
  const [min, max] = [`min${measure}`, `max${measure}`] as const;
  // A bound at its end passes even a missing value. Any other bound needs a value, and includes
  // the bound itself. The test against null, not for truth, lets a 0 count as a value.
  const aboveMin = filter[min] <= ends[min] || (value != null && value >= filter[min]);
  const belowMax = filter[max] >= ends[max] || (value != null && value <= filter[max]);
  return aboveMin && belowMax;
}

/**
 * One shared value is enough. `flat` lets a single value and a list go the same way, and a missing
 * one matches nothing.
 */
const amongWanted = (wanted: string[], stated: string | string[] | null | undefined) =>
  wanted.length === 0 || [stated].flat().some((value) => value && wanted.includes(value));

/** The filter's genders, or else those that the profile is interested in. */
const wantedGenders = ({ filter, profile }: Seeker) =>
  filter.genders.length > 0
    ? filter.genders
    : (profile.lookingFor ?? []).filter((gender) => gender !== 'UNDISCLOSED');

/** Whoever hasn't stated a thing fits only a filter that doesn't ask for it. */
export function fitsFilter(seeker: Seeker, profile: Described, today: Date, { anywhere = false } = {}) {
  const { filter } = seeker;
  // `anywhere` lifts the distance limit and leaves the other conditions in force. With a limit, a
  // profile without a position is infinitely far and doesn't fit.
  const limit = anywhere ? undefined : distanceLimitKm(seeker);
  return (
    amongWanted(wantedGenders(seeker), profile.gender) &&
    sameNamedLists.every((list) => amongWanted(filter[list], profile[list])) &&
    inRange(filter, 'Age', profile.birthDate && ageOn(today, profile.birthDate)) &&
    inRange(filter, 'Length', profile.length) &&
    inRange(filter, 'Weight', profile.weight) &&
    (limit === undefined || kmApart(seeker.profile.location, profile.location) <= limit)
  );
}
