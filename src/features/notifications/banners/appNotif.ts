/** The numbers are what the device keeps, so they never change. */
export const AppNotifType = {
  Generic: 1,
  User: 2,
  Chat: 3,
  OnboardingReminder: 4,
  FirstReelBoost: 5,
  LikesReminder: 6,
  SnapFlirtReminder: 7,
  GiftReminder: 8,
  PhotoReminder: 9,
  SnapFlirtChallenge: 11,
  GiveRating: 13,
  UnhandledMatches: 14,
  GiftsNotif: 15,
  MatchingInfo: 16,
  UnlockChat: 17,
  ReelChallenge: 18,
  LikesYou: 19,
  DailyReward: 20,
} as const;
export type AppNotifType = (typeof AppNotifType)[keyof typeof AppNotifType];

export type AppNotif = {
  /** The queue holds each id once. */
  id: string;
  type: AppNotifType;
  title: string;
  message: string;
  /** The chat's id for `UnlockChat`, else empty. */
  payload: string;
  /** After so many milliseconds the banner closes by itself. Without it, it stays. */
  timer?: number;
};
