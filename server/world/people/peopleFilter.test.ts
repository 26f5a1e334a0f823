/*
 * Runs `fitsFilter` over two tables of cases at a fixed moment, one test for each row. The first
 * table lays a few filter settings over an open filter and a few facts over a blank profile, so
 * that a row names just what decides it. The second checks how the filter's genders and the
 * seeker's `lookingFor` share the choice of gender.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Gender } from '../../generated/schema';
import type { Profile } from '../members';
import { fitsFilter, openFilter, type PeopleFilter } from './peopleFilter';

const today = new Date('2030-06-15T12:00Z');
/**
 * Longitude comes first, as `positionOf` reads it.
 */
const at = (...coordinates: number[]) => ({ _id: '', geo: { _id: '', type: 'Point', coordinates } });
const born = (day: string) => ({ birthDate: new Date(day) });
const blank: Profile = {
  _id: '',
  birthDateChanged: false,
  lookingFor: [],
  interests: [],
  personality: [],
  languages: [],
};

/**
 * Ages are those on `today`: born on 1965-06-15 is 65 and over a limit of 64, while born a day
 * later is still 64. From the seeker's position, the place at 11.58, 48.13 is about 505 km away
 * and the one at 13.06, 52.39 about 27 km.
 */
const cases: [string, Partial<PeopleFilter>, Partial<Profile>, boolean][] = [
  ['an open filter takes an empty profile', {}, {}, true],
  ['65 is no upper limit', { minAge: 30 }, born('1950-01-01'), true],
  ['64 is one', { maxAge: 64 }, born('1965-06-15'), false],
  ['a birthday tomorrow has not come', { maxAge: 64 }, born('1965-06-16'), true],
  ['the ends of length and weight are no limits', {}, { length: 215, weight: 130 }, true],
  ['a bound holds its own value', { minLength: 170, maxWeight: 70 }, { length: 170, weight: 70 }, true],
  ['a bound leaves out who has not said', { minLength: 170 }, {}, false],
  ['500 km is no limit', {}, { location: at(139.6, 35.7) }, true],
  ['499 km is one', { distance: 499 }, { location: at(11.58, 48.13) }, false],
  ['within the distance', { distance: 30 }, { location: at(13.06, 52.39) }, true],
  ['a distance leaves out who has no position', { distance: 499 }, { location: at(0, 0) }, false],
  [
    'one shared language is enough',
    { languages: ['THAI', 'GREEK'] },
    { languages: ['GREEK', 'DUTCH'] },
    true,
  ],
  [
    'every list must be met',
    { genders: ['MAN'], smoking: ['NO'] },
    { gender: 'MAN', smoking: 'YES_PARTIES' },
    false,
  ],
];

for (const [name, filter, profile, fits] of cases) {
  test(name, () => {
    // Without `lookingFor` the seeker wants no particular gender, so a row's own settings decide.
    const seeker = { filter: { ...openFilter(), ...filter }, profile: { location: at(13.4, 52.52) } };
    assert.equal(fitsFilter(seeker, { ...blank, ...profile }, today), fits);
  });
}

for (const { lookingFor, genders, fits } of [
  { lookingFor: ['MAN'], genders: [], fits: ['MAN'] },
  { lookingFor: ['MAN'], genders: ['WOMAN'], fits: ['WOMAN'] },
  { lookingFor: ['UNDISCLOSED'], genders: [], fits: ['MAN', 'WOMAN'] },
] satisfies { lookingFor: Gender[]; genders: Gender[]; fits: Gender[] }[]) {
  test(`interested in ${lookingFor.join()}, with ${genders.join() || 'no gender'} in the filter`, () => {
    const seeker = { filter: { ...openFilter(), genders }, profile: { lookingFor } };
    const both = ['MAN', 'WOMAN'] as const;
    assert.deepEqual(
      both.filter((gender) => fitsFilter(seeker, { ...blank, gender }, today)),
      fits,
    );
  });
}
