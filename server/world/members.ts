import type * as Schema from '../generated/schema';
import type { PasswordHash } from './account/passwords';
import { defaultSettings, type Settings } from './account/settings';
import type { PhoneCode } from './account/verification';
import { DAY, MINUTE } from './clock';
import type { SpinAnswer } from './credits/wheel';
import { withId } from './lists';
import { openFilter, type PeopleFilter } from './people/peopleFilter';
import type { World } from './world';

type List = 'lookingFor' | 'interests' | 'personality' | 'languages';

/** Here a list is never missing, only empty. */
export type Profile = Omit<Schema.Profile, 'birthDate' | List> & { birthDate?: Date } & {
  [Name in List]: NonNullable<Schema.Profile[Name]>;
};

export type Member = {
  _id: string;
  username: string;
  created: Date;
  lastActive: Date;
  /** Keeps a sample member around however long the server runs: last seen this long before now. */
  awayMinutes?: number;

  email?: string;
  emailVerified: boolean;
  password?: PasswordHash;
  appleEmail?: string;
  phoneNumber?: string;
  verifiedPhone: boolean;
  phoneCode?: PhoneCode;
  photoVerification: Schema.PhotoVerificationStatus;
  integrations: Schema.Integrations;

  /** Until then nobody else meets the member. */
  signupFinished: boolean;
  signupStep?: string;
  onboardingStatus?: string;
  /** How many videos the AI has rendered for them. */
  renderedVideos?: number;
  invitedById?: string;
  /** The inviter has been paid for this member. */
  inviteCounted?: boolean;
  deactivated: boolean;
  deleted: boolean;
  banned: boolean;
  admin: boolean;
  moderator: boolean;
  aiCoach: boolean;
  /** Played by the server, as the coaches are too. Ready accounts and newcomers are played by people. */
  sample: boolean;

  profile: Profile;
  profilePhotoUploadId?: string;
  locationUpdateDate?: Date;
  mood?: string;
  moodDate?: Date;
  settings: Settings;
  filter: PeopleFilter;

  popularity: number;
  matchScore: number;
  ghostingChats: number;
  invitedMemberCount: number;
  claimedAchievements: Partial<Record<Schema.AchievementId, Date>>;
  sendingLive: boolean;

  account: { credits: number; availableTranslationAmount: number };
  numberOfVotes: number;
  votesDate?: Date;
  snapFlirts: number;
  /** The last refill. */
  snapFlirtsDate: Date;
  hotLikes: number;
  hotLikesDate?: Date;
  freeSpinDate?: Date;
  /** What a control has decided of the next spin. */
  nextSpin?: SpinAnswer;
  /** When an ad was paid for. */
  rewardedAdDates: Date[];
  boostExpiresDate?: Date;
  boostOfferExpireDate?: Date;
  spotlightOfferExpireDate?: Date;
  likeStreak: Schema.LikeStreak;
  snapFlirtStreakDays: number;
  snapFlirtStreakDate?: Date;
  reelStreakDays: number;
  reelStreakDate?: Date;
  /** The first approved reel brings a boost, once. */
  hadReelApproved?: boolean;
};

/** Adds an account as it is before the first step of its sign-up, with `details` laid over it. */
export function addMember(world: World, details: Partial<Member> & { username: string }) {
  const now = world.clock.now();
  const member: Member = {
    _id: world.newId(),
    created: now,
    lastActive: now,
    emailVerified: false,
    verifiedPhone: false,
    photoVerification: 'None',
    integrations: {},
    signupFinished: false,
    deactivated: false,
    deleted: false,
    banned: false,
    admin: false,
    moderator: false,
    aiCoach: false,
    sample: false,
    profile: {
      _id: world.newId(),
      birthDateChanged: false,
      lookingFor: [],
      interests: [],
      personality: [],
      languages: [],
    },
    settings: defaultSettings(),
    filter: openFilter(),
    popularity: 0,
    matchScore: 0,
    ghostingChats: 0,
    invitedMemberCount: 0,
    claimedAchievements: {},
    sendingLive: false,
    account: { credits: 0, availableTranslationAmount: 0 },
    numberOfVotes: 50,
    snapFlirts: 1,
    snapFlirtsDate: now,
    hotLikes: 1,
    rewardedAdDates: [],
    likeStreak: { likeStreakDaysMax: 0, likeStreakDays: 0, likeStreakCount: 0 },
    snapFlirtStreakDays: 0,
    reelStreakDays: 0,
    ...details,
  };
  world.members.push(member);
  return member;
}

const same = (a: string | undefined, b: string) => a?.toLowerCase() === b.trim().toLowerCase();

export const findByUsername = (world: World, username: string) =>
  world.members.find((member) => same(member.username, username));

export const findByEmail = (world: World, email: string) =>
  world.members.find((member) => same(member.email, email));

export function memberNamed(world: World, username: string) {
  const member = findByUsername(world, username);
  if (!member) throw new Error(`There is no member named "${username}".`);
  return member;
}

/** For an id that one of the world's own records holds. */
export function memberOf(world: World, id: string) {
  const member = withId(world.members, id);
  if (!member) throw new Error(`There is no member with the id ${id}.`);
  return member;
}

export function lastActiveOf({ clock }: World, { awayMinutes, lastActive }: Member) {
  const usually = awayMinutes === undefined ? lastActive : clock.ago(awayMinutes * MINUTE);
  return usually > lastActive ? usually : lastActive;
}

export const isNew = ({ clock }: World, member: Member) => member.created > clock.ago(14 * DAY);

export const isPopular = (member: Member) => member.popularity >= 80;

export const isBoosting = ({ clock }: World, { boostExpiresDate }: Member) =>
  !!boostExpiresDate && !clock.isPast(boostExpiresDate);
