import type { MeFilterQuery, MeProfileQuery, MeQuery, MeSettingsQuery, UserQuery } from './generated/types';

// Fragments (`UserCardFragment`), inputs (`ProfileInput`), answers (`MeQuery`) and variables (`MeQueryVariables`).
export type * from './generated/types';

export type Me = MeQuery['me'];
export type MeProfile = MeProfileQuery['meProfile'];
export type AccountSettings = MeSettingsQuery['meSettings']['settings'];
export type PeopleFilter = MeFilterQuery['meFilter'];
export type LikeStreak = Me['likeStreak'];

export type User = NonNullable<UserQuery['user']>;
export type Profile = User['profile'];
export type Location = NonNullable<Profile['location']>;
export type GeoPoint = NonNullable<Location['geo']>;
export type VoicePrompt = User['voicePrompts'][number];
export type TravelPlan = User['travelPlans'][number];
