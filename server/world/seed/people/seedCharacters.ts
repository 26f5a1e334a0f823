/*
 * Adds the hand-made members: one with every kind of content, three who write in other languages,
 * an administrator and one with next to nothing filled in. `addCharacter` sets the common base,
 * `addLocal` puts a rolled profile with fixed answers on it, and the rest is added to the member
 * afterwards. `seedVideos` looks up one of them by username, so this has to run before it.
 */
import type { Gender } from '../../../generated/schema';
import { VOICE_SAMPLE_PATH } from '../../../media/samples';
import { sampleMusic } from '../../account/music';
import { sampleTiktoks } from '../../account/tiktok';
import { foreignDescriptions } from '../../chats/foreignTexts';
import { DAY, HOUR } from '../../clock';
import { addMember, type Member, type Profile } from '../../members';
import { relate } from '../../people/relations';
import { homeTown, towns } from '../../places/towns';
import { seedMedia } from '../media/seedMedia';
import { addReel } from '../media/seedReels';
import { approvedUpload, type Seeding } from '../seeding';
import { addPlan } from '../seedTravel';
import { samplePerson, sampleProfile } from './sampleProfile';

const foreigners = [
  { firstName: 'Mateo', gender: 'MAN', language: 'es' },
  { firstName: 'Camille', gender: 'WOMAN', language: 'fr' },
  { firstName: 'Anton', gender: 'MAN', language: 'de' },
] as const;

/**
 * A template: it is cloned before use, so that the member's lists can change without changing
 * these.
 */
const everyAnswer: Partial<Profile> = {
  lastName: 'Berg',
  lookingFor: ['WOMAN', 'NON_BINARY'],
  sexuality: 'BISEXUAL',
  hereTo: 'RELATIONSHIP',
  relationshipStatus: 'SINGLE',
  eyeColor: 'GREEN',
  hairColor: 'BROWN',
  beard: 'SHORT',
  tattoo: 'ONE',
  etnicity: 'HISPANIC',
  smoking: 'NO',
  alcohol: 'YES_SOMETIMES',
  kids: 'NO_MAYBE_LATER',
  living: 'APARTMENT',
  languages: ['SPANISH', 'GERMAN', 'ENGLISH'],
  describeYourself: foreignDescriptions.es.text,
};

/**
 * `details` is spread last and can override the base, as the administrator does with `sample:
 * false`.
 */
function addCharacter({ world }: Seeding, username: string, details: Partial<Member> = {}) {
  const created = world.clock.ago(200 * DAY);
  return addMember(world, { username, signupFinished: true, sample: true, created, ...details });
}

function addLocal(seeding: Seeding, firstName: string, gender: Gender, answers: Partial<Profile>) {
  // Later entries win: the rolled profile fills the gaps, the given name replaces the rolled one,
  // and `answers` has the last word.
  const profile = { ...sampleProfile(seeding.world, seeding.dice, gender, homeTown), firstName, ...answers };
  return addCharacter(seeding, firstName.toLowerCase(), { profile, popularity: 50, awayMinutes: 10 });
}

function addForeigner(seeding: Seeding, { firstName, gender, language }: (typeof foreigners)[number]) {
  const { world, dice } = seeding;
  const member = addLocal(seeding, firstName, gender, {
    describeYourself: foreignDescriptions[language].text,
  });
  // The setting matches the language of the description.
  member.settings.language = language;
  seedMedia(world, dice, member, samplePerson(dice, member.profile), { photos: ['public', 'public'] });
}

function verifyInEveryWay({ world }: Seeding, member: Member) {
  const { username } = member;
  // Called once per account, so that ids and media lists aren't shared; TikTok then replaces the
  // empty list with its samples.
  const linked = () => ({ _id: world.newId(), updatedDate: world.clock.ago(DAY).toISOString(), media: [] });
  member.verifiedPhone = true;
  member.photoVerification = 'Approved';
  member.integrations = {
    facebook: { _id: world.newId(), facebookId: username },
    google: { _id: world.newId(), email: `${username}@talvoren.example` },
    instagram: { ...linked(), instagramUserId: username, username },
    tiktok: { ...linked(), media: sampleTiktoks() },
    spotify: { _id: world.newId(), id: username, media: sampleMusic() },
  };
}

/** His card has every panel, and he is popular enough to be among the first in Maya's deck. */
function addMemberWithEverything(seeding: Seeding) {
  const { world, dice, maya } = seeding;
  const member = addLocal(seeding, 'Valentin', 'MAN', structuredClone(everyAnswer));
  // `stackDeck` gives its chosen cards 98 to 100, so this value ranks just behind them.
  member.popularity = 97;
  member.ghostingChats = 3;
  member.mood = ':sunglasses:';
  member.moodDate = world.clock.ago(HOUR);
  member.settings.language = 'es';
  verifyInEveryWay(seeding, member);

  // Nine photos, of which the third is private and the other eight public.
  const photos = Array.from({ length: 9 }, (_, place) => (place === 2 ? 'private' : 'public'));
  seedMedia(world, dice, member, samplePerson(dice, member.profile), { photos, voice: true });
  // Maya is let in, so the private photo has somebody who may see it. If `seedVideos` runs later,
  // it finds this relation and adds a private video.
  relate(world, member, 'privateAccess', maya.member);
  // `voice: true` has already made one voice prompt, so this is the second, with another text.
  const recording = approvedUpload(world, member, { path: VOICE_SAMPLE_PATH });
  world.voicePrompts.push({ ...recording, text: 'My perfect Sunday is' });

  for (const scene of ['beach', 'city', 'forest'] as const) addReel(seeding, member, scene, 130);
  for (const town of towns.filter(({ city }) => ['Lisbon', 'Rome'].includes(city)))
    addPlan(seeding, member, town);
}

/** Members whose cards differ from the usual. Their usernames have no number. */
export function seedCharacters(seeding: Seeding) {
  addMemberWithEverything(seeding);
  for (const foreigner of foreigners) addForeigner(seeding, foreigner);
  addCharacter(seeding, 'talvoren', { admin: true, sample: false, awayMinutes: 0 });
  // Robin gets no rolled profile and no photo, which shows how a nearly empty card looks.
  addCharacter(seeding, 'robin').profile.firstName = 'Robin';
}
