/*
 * Fills the world with its members and hands back the ones the later seeding builds on. Four
 * characters with fixed accounts come from constants laid over a drawn profile, while the samples
 * and two AI coaches are drawn from the dice. Both leads then get their own share of the samples,
 * split into partners, admirers and so on. The leads must exist before that split, because it
 * reads whom they look for. The moderator, the coaches and the member without a location live in
 * the world but are not part of the returned cast.
 */
import type { Gender } from '../../../generated/schema';
import type { Person } from '../../../media/portraits';
import { accounts, googleAccounts, type ReadyAccount } from '../../account/accounts';
import { hashPassword } from '../../account/passwords';
import { DAY, HOUR } from '../../clock';
import { addMember, type Member, type Profile } from '../../members';
import { homeTown } from '../../places/towns';
import type { World } from '../../world';
import type { Dice } from '../dice';
import { sampleAlbums, seedMedia } from '../media/seedMedia';
import type { Cast, Lead } from '../seeding';
import { moods } from '../words';
import { locationIn, samplePerson, sampleProfile, sampleTown } from './sampleProfile';

const SAMPLE_MEMBERS = 280;

type Character = { account: ReadyAccount; person: Person; profile: Partial<Profile> & { gender: Gender } };

const maya: Character = {
  account: accounts.maya,
  person: { hair: 'long', face: 'smile', skin: 'edb98a', clothes: 'e78276' },
  profile: {
    gender: 'WOMAN',
    lookingFor: ['MAN'],
    birthDate: new Date('1996-05-14T12:00Z'),
    zodiac: 'Taurus',
  },
};

export const jonas: Character = {
  account: accounts.jonas,
  person: { hair: 'short4', face: 'smile', skin: 'f7cba4', clothes: '6fb7e8', beard: 'chin' },
  profile: {
    gender: 'MAN',
    lookingFor: ['WOMAN'],
    birthDate: new Date('1993-10-02T12:00Z'),
    zodiac: 'Libra',
    beard: 'SHORT',
  },
};

const moderator: Character = {
  account: accounts.moderator,
  person: { hair: 'medium2', face: 'calm', skin: 'ae6d42', clothes: '78cfa0', glasses: 'glasses' },
  profile: { gender: 'NON_BINARY', lookingFor: ['MAN', 'NON_BINARY', 'WOMAN'], sexuality: 'BISEXUAL' },
};

const withoutLocation: Character = {
  account: accounts.withoutLocation,
  person: { hair: 'bun', face: 'smile', skin: 'd08b5b', clothes: '6fb7e8' },
  profile: { gender: 'WOMAN', lookingFor: ['MAN'], location: undefined },
};

/**
 * Turns a constant character into a member whose sign-up, email and password are already in place.
 * The drawn profile is spread first, then the fixed defaults, then the character's own fields, so
 * the later ones win: the moderator's BISEXUAL replaces HETERO. An explicit `location: undefined`
 * wins too, which is how one account ends up without a location.
 */
function addReady(world: World, dice: Dice, { account, person, profile }: Character) {
  const { username, email, firstName, lastName } = account;
  const dayBegan = world.clock.ago(2 * HOUR);
  const member = addMember(world, {
    username,
    email,
    emailVerified: true,
    password: hashPassword(account.password),
    signupFinished: true,
    moderator: account === accounts.moderator,
    created: world.clock.ago(90 * DAY),
    popularity: 64,
    matchScore: 7,
    votesDate: dayBegan,
    hotLikesDate: dayBegan,
    snapFlirtsDate: dayBegan,
    account: { credits: 1000, availableTranslationAmount: 500 },
    profile: {
      ...sampleProfile(world, dice, profile.gender, homeTown),
      firstName,
      lastName,
      sexuality: 'HETERO',
      relationshipStatus: 'SINGLE',
      hereTo: 'RELATIONSHIP',
      location: locationIn(world, homeTown, [0, dice.between(-20, 20) / 1000]),
      ...structuredClone(profile),
    },
  });
  // A copy, so that changing the filter later leaves the profile's own list alone.
  member.filter.genders = [...member.profile.lookingFor];
  seedMedia(world, dice, member, person, { photos: ['public', 'public', 'public', 'private'] });
  return member;
}

/**
 * Draws one sample. The index keeps usernames apart when two samples share a first name: index 0
 * gives a name ending in 10, index 279 one ending in 289.
 */
function addSample(world: World, dice: Dice, index: number) {
  const gender = dice.chance(0.94)
    ? dice.one(['MAN', 'WOMAN'] as const)
    : dice.one(['NON_BINARY', 'TRANSGENDER'] as const);
  const profile = sampleProfile(world, dice, gender, sampleTown(dice));
  // About 15 in 100 samples are new, 5 to 13 days old; the rest joined 30 to 700 days ago.
  const created = world.clock.ago((dice.chance(0.15) ? dice.between(5, 13) : dice.between(30, 700)) * DAY);
  const member = addMember(world, {
    username: `${profile.firstName}${index + 10}`.toLowerCase(),
    signupFinished: true,
    sample: true,
    profile,
    created,
    lastActive: created,
    awayMinutes: dice.chance(0.3) ? dice.between(0, 25) : dice.between(40, 5000),
    popularity: dice.between(10, 97),
    ghostingChats: dice.chance(0.04) ? dice.between(3, 5) : 0,
    verifiedPhone: dice.chance(0.4),
    photoVerification: dice.chance(0.35) ? 'Approved' : 'None',
    ...(dice.chance(0.25) && { mood: dice.one(moods), moodDate: world.clock.ago(2 * HOUR) }),
  });
  member.filter.genders = [...profile.lookingFor];
  member.settings.showOnlineStatus = dice.chance(0.92);
  seedMedia(world, dice, member, samplePerson(dice, profile), sampleAlbums(dice));
  return member;
}

/**
 * Draws a whole sample profile but keeps just the id, beard and languages, and writes the rest by
 * hand. The username joins "coach" and the lower-case first name, so Ada becomes "coachada", the
 * name by which the chat seeding looks her up.
 */
function addCoach(world: World, dice: Dice, firstName: string, gender: Gender) {
  const { _id, beard, languages } = sampleProfile(world, dice, gender, homeTown);
  // An AI has neither age nor address, and looks for nobody.
  const profile: Profile = {
    _id,
    firstName,
    gender,
    beard,
    languages,
    birthDateChanged: false,
    hereTo: 'CHAT',
    lookingFor: [],
    interests: [],
    personality: [],
    work: { title: 'Dating coach', company: 'Talvoren' },
    describeYourself: 'I am an AI coach. Ask me about first messages, first dates and your profile.',
  };
  const username = `coach${firstName.toLowerCase()}`;
  const created = world.clock.ago(400 * DAY);
  const coach = addMember(world, {
    username,
    profile,
    created,
    signupFinished: true,
    aiCoach: true,
    sample: true,
    awayMinutes: 0,
  });
  seedMedia(world, dice, coach, samplePerson(dice, profile), { photos: ['public'] });
}

/**
 * Deals the samples whose gender the lead looks for into groups without overlap. Each `take` cuts
 * its members off the front of `suitors`, so the order of the properties decides who lands where:
 * partners are suitors 0 to 23, new matches 24 to 28, admirers 29 to 58, decliners 59 to 70 and
 * blocked 71 and 72. `filter` made a new array, so `samples` stays whole. With too few suitors the
 * last groups come out short or empty, without an error.
 */
function leadOf(member: Member, samples: Member[]): Lead {
  const suitors = samples.filter(
    ({ profile: { gender } }) => gender && member.profile.lookingFor.includes(gender),
  );
  const take = (count: number) => suitors.splice(0, count);
  return {
    member,
    partners: take(24),
    newMatches: take(5),
    admirers: take(30),
    decliners: take(12),
    blocked: take(2),
  };
}

export function seedMembers(world: World, dice: Dice): Cast {
  const ready = { maya: addReady(world, dice, maya), jonas: addReady(world, dice, jonas) };
  ready.maya.integrations.google = { _id: `google-${ready.maya._id}`, email: googleAccounts.known };
  addReady(world, dice, moderator);
  const samples = Array.from({ length: SAMPLE_MEMBERS }, (_, index) => addSample(world, dice, index));
  addCoach(world, dice, 'Ada', 'WOMAN');
  addCoach(world, dice, 'Milo', 'MAN');
  addReady(world, dice, withoutLocation);
  return { maya: leadOf(ready.maya, samples), jonas: leadOf(ready.jonas, samples), samples };
}
