/*
 * Rolls believable people: a town, a profile whose answers fit together, and a face to match.
 * `sampleProfile` only builds the data and leaves adding the member to its caller, while
 * `samplePerson` reads the finished profile, so the profile comes first. The order of the rolls is
 * part of the result: moving a property that rolls changes the people that follow from the same
 * seed.
 */
import * as Schema from '../../../generated/schema';
import { features, type Person } from '../../../media/portraits';
import { DAY } from '../../clock';
import type { Profile } from '../../members';
import { kmBetween, newLocation } from '../../places/locations';
import { homeTown, type Town, towns } from '../../places/towns';
import type { World } from '../../world';
import type { Dice } from '../dice';
import { descriptionLines, jobs, lastNames, mensNames, neutralNames, womensNames } from '../words';

const neighbouringTowns = towns.filter((town) => kmBetween(town.coordinates, homeTown.coordinates) < 200);

/** From January on, each with the day of its month on which it begins. */
const signs: [Schema.Zodiac, number][] = [
  ['Aquarius', 20],
  ['Pisces', 19],
  ['Aries', 21],
  ['Taurus', 20],
  ['Gemini', 21],
  ['Cancer', 21],
  ['Leo', 23],
  ['Virgo', 23],
  ['Libra', 23],
  ['Scorpius', 23],
  ['Sagittarius', 22],
  ['Capricornus', 22],
];

/**
 * A day before the sign's start belongs to the previous entry. 10 January is before the 20th, so
 * the index becomes -1, which `at` reads from the end: Capricornus. 25 January stays at 0,
 * Aquarius.
 */
function zodiacOf(birthDate: Date) {
  const month = birthDate.getUTCMonth();
  const [, firstDay = 0] = signs[month] ?? [];
  return signs.at(birthDate.getUTCDate() < firstDay ? month - 1 : month)?.[0];
}

/**
 * The offset is in degrees, east and north; left out, the location is the town's own point.
 */
export const locationIn = (world: World, { coordinates, ...names }: Town, [east, north] = [0, 0]) =>
  newLocation(world.newId, {
    ...names,
    geo: { coordinates: [coordinates[0] + east, coordinates[1] + north] },
  });

/** Most members live in and around the home town, the others anywhere. */
export function sampleTown(dice: Dice) {
  // After the 35% at home, 45% of the rest, about 29% of everyone, are drawn from the nearby towns
  // and about 36% from the full list.
  if (dice.chance(0.35)) return homeTown;
  return dice.one(dice.chance(0.45) ? neighbouringTowns : towns);
}

const namesFor: Partial<Record<Schema.Gender, string[]>> = { MAN: mensNames, WOMAN: womensNames };

function attraction(dice: Dice, gender: Schema.Gender): Pick<Profile, 'sexuality' | 'lookingFor'> {
  // A gender without its own name list takes this branch without a roll. For men and women it is
  // 12%; 8% of the remaining 88%, about 7%, are then HOMO.
  if (!namesFor[gender] || dice.chance(0.12)) {
    return { sexuality: 'BISEXUAL', lookingFor: ['MAN', 'NON_BINARY', 'WOMAN'] };
  }
  if (dice.chance(0.08)) return { sexuality: 'HOMO', lookingFor: [gender] };
  return { sexuality: 'HETERO', lookingFor: [gender === 'MAN' ? 'WOMAN' : 'MAN'] };
}

export function sampleProfile(world: World, dice: Dice, gender: Schema.Gender, town: Town): Profile {
  // Not everyone answers every question.
  const maybe = <Value extends string>(choices: Record<string, Value>) =>
    dice.chance(0.8) ? dice.one(Object.values(choices)) : undefined;
  const age = dice.chance(0.8) ? dice.between(20, 39) : dice.between(40, 70);
  // The rolled age is the one reached during the current year. Someone rolled as 20 with a
  // birthday still to come is 19 today.
  const birthDate = new Date(
    Date.UTC(world.clock.now().getUTCFullYear() - age, 0) + dice.between(0, 364) * DAY,
  );
  // Weight follows from length: 180 gives 72, shifted by -4 to 18, so 68 to 90.
  const length = gender === 'MAN' ? dice.between(168, 198) : dice.between(154, 182);

  // Profiles stay consistent where answers depend on each other: the sign follows the birth date,
  // only men can have a beard, and nobody rolled under 30 has children. The set keeps ENGLISH from
  // appearing twice. A job is copied, so members don't share one object.
  return {
    _id: world.newId(),
    firstName: dice.one(namesFor[gender] ?? neutralNames),
    lastName: dice.chance(0.4) ? dice.one(lastNames) : undefined,
    birthDate,
    birthDateChanged: false,
    zodiac: zodiacOf(birthDate),
    gender,
    ...attraction(dice, gender),
    hereTo: dice.one(Object.values(Schema.HereTo)),
    relationshipStatus: dice.chance(0.8) ? 'SINGLE' : maybe(Schema.RelationshipStatus),
    interests: dice.some(Object.values(Schema.Interest), dice.between(3, 9)),
    personality: dice.some(Object.values(Schema.PersonalityTrait), dice.between(2, 5)),
    languages: [
      ...new Set<Schema.Language>([
        town.country === homeTown.country ? 'GERMAN' : 'ENGLISH',
        'ENGLISH',
        ...dice.some(Object.values(Schema.Language), dice.between(0, 1)),
      ]),
    ],
    length,
    weight: length - 108 + dice.between(-4, 18),
    eyeColor: maybe(Schema.EyeColor),
    hairColor: maybe(Schema.HairColor),
    beard: gender === 'MAN' ? maybe(Schema.Beard) : undefined,
    tattoo: maybe(Schema.Tattoo),
    etnicity: maybe(Schema.Etnicity),
    religion: maybe(Schema.Religion),
    kids: age < 30 ? 'NO_MAYBE_LATER' : maybe(Schema.KidsStatus),
    living: dice.one(['APARTMENT', 'APARTMENT', 'HOUSE', 'UNDISCLOSED'] as const),
    smoking: dice.chance(0.6) ? 'NO' : maybe(Schema.SmokingHabit),
    alcohol: maybe(Schema.AlcoholHabit),
    describeYourself: descriptionLines.map(dice.one).filter(Boolean).join(' '),
    work: dice.chance(0.7) ? { ...dice.one(jobs) } : undefined,
    location: locationIn(world, town, [dice.between(-60, 60) / 1000, dice.between(-40, 40) / 1000]),
  };
}

/**
 * Beard answers without an entry here leave the face's `beard` undefined.
 */
const beards: Partial<Record<Schema.Beard, Person['beard']>> = {
  FULL: 'full',
  SHORT: 'chin',
  GOATEE: 'goatee1',
};

/** A face that goes with the profile. */
export function samplePerson(dice: Dice, { gender, beard }: Profile): Person {
  // Only genders other than MAN and WOMAN cost a roll here, and half of those get short hair.
  const shortHaired = gender === 'MAN' || (gender !== 'WOMAN' && dice.chance(0.5));
  return {
    hair: dice.one(shortHaired ? features.mensHair : features.womensHair),
    face: dice.one(features.face),
    skin: dice.one(features.skin),
    clothes: dice.one(features.clothes),
    beard: beard ? beards[beard] : undefined,
    glasses: dice.chance(0.2) ? dice.one(features.glasses) : undefined,
  };
}
