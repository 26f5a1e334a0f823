import type { Me } from '@/api/types';
import { LIKE_STREAK_COUNT } from '@/core/constants';
import { isOlderThan, isOlderThanHours } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { progressIn } from '@/model/member/streaks';
import { fill, type Translate } from '@/model/translate';
import { type AppNotif, AppNotifType } from './appNotif';
import type { AppNotifData } from './useAppNotifStore';

/** Everything that the rules look at. */
export type Situation = {
  me: Pick<
    Me,
    | 'created'
    | 'totalReels'
    | 'likeStreak'
    | 'snapFlirts'
    | 'snapFlirtStreakDays'
    | 'snapFlirtStreakDate'
    | 'profilePhotoUploadId'
    | 'freeSpinDate'
  >;
  device: AppNotifData;
  guide: { onboardingStarted: boolean; finishedOnboarding: boolean };
  route: Maybe<string>;
  mayAskForRating: boolean;
  unopenedGifts: number;
  likesYou: number;
  now: number;
};

type Rule = Pick<AppNotif, 'id' | 'type' | 'timer'> & {
  holds: (situation: Situation) => boolean;
  says: (t: Translate, situation: Situation) => Pick<AppNotif, 'title' | 'message'>;
};

const notIn24Hours = (date: Maybe<string>, now: number) => !date || isOlderThanHours(date, now, 24);

const likesMissing = ({ me }: Situation) =>
  LIKE_STREAK_COUNT - (me.likeStreak?.likeStreakCount ?? LIKE_STREAK_COUNT);
const remindsOfLikes = (situation: Situation) =>
  situation.device.showLikeReminder && likesMissing(situation) > 0;

const rules: Rule[] = [
  {
    id: 'onboarding-reminder',
    type: AppNotifType.OnboardingReminder,
    holds: ({ route, guide }) =>
      route === 'ReelsHome' && guide.onboardingStarted && !guide.finishedOnboarding,
    says: (t) => ({
      title: `🙋 ${t('Onboarding guide')}`,
      message: t('Press here to dismiss or continue the onboarding guide.'),
    }),
  },
  {
    id: 'first-reel-boost-reminder',
    type: AppNotifType.FirstReelBoost,
    timer: 6000,
    holds: ({ me, device, now }) =>
      me.totalReels === 0 && notIn24Hours(device.lastUploadReelNotification, now),
    says: (t) => ({
      title: `🎬 ${t('Your first video')}`,
      message: `${t('Upload your first video reel and get a free BOOST!')} 🚀`,
    }),
  },
  {
    id: 'like-streak-reminder',
    type: AppNotifType.LikesReminder,
    timer: 6000,
    holds: remindsOfLikes,
    says: (t, situation) => ({
      title: `💖 ${t("Don't forget to like!")}`,
      message: fill(t('Like {{1}} more people today to start earning rewards!'), likesMissing(situation)),
    }),
  },
  {
    id: 'snap-flirt-reminder',
    type: AppNotifType.SnapFlirtReminder,
    timer: 6000,
    holds(situation) {
      const { me, device, guide } = situation;
      return (
        !remindsOfLikes(situation) &&
        (me.snapFlirts ?? 0) > 0 &&
        device.showSnapFlirtReminder &&
        guide.finishedOnboarding
      );
    },
    says: (t, { me }) => ({
      title: `💖 ${t('You have Snap Flirts to use!')}`,
      message: fill(t("You still have {{1}} Snap Flirts to use today! Don't miss out!"), me.snapFlirts ?? 0),
    }),
  },
  {
    id: 'photo-reminder',
    type: AppNotifType.PhotoReminder,
    holds: ({ me, guide }) => !me.profilePhotoUploadId && guide.finishedOnboarding,
    says: (t) => ({
      title: `📸 ${t('Add a profile photo')}`,
      message: t('Add a profile photo to get matches and likes!'),
    }),
  },
  {
    id: 'snap-flirt-challenge',
    type: AppNotifType.SnapFlirtChallenge,
    timer: 6000,
    holds: ({ me, device, now }) =>
      (me.snapFlirtStreakDays ?? 0) > 0 &&
      device.showSnapFlirtChallengeNotif &&
      notIn24Hours(me.snapFlirtStreakDate, now),
    says: (t, { me }) => ({
      title: `💞 ${t('7 days Snap Flirt challenge')} 💞`,
      message: fill(
        t('You have {{1}} days left! Press for more info.'),
        progressIn('snapFlirt', me).daysLeft,
      ),
    }),
  },
  {
    id: 'rating-request',
    type: AppNotifType.GiveRating,
    timer: 8000,
    holds: ({ me, mayAskForRating, now }) => mayAskForRating && isOlderThanHours(me.created, now, 1),
    says: (t) => ({
      title: `🙋 ${t('Enjoying the app?')}`,
      message: `${t('Please give a good rating!')} ${t('Press here.')} 💞`,
    }),
  },
  {
    id: 'gifts-badge',
    type: AppNotifType.GiftsNotif,
    timer: 8000,
    holds: ({ unopenedGifts }) => unopenedGifts > 0,
    says: (t) => ({ title: `🎁 ${t('You have unopened gifts!')}`, message: t('Press here to open them!') }),
  },
  {
    id: 'likes-you-notif',
    type: AppNotifType.LikesYou,
    timer: 8000,
    holds: ({ device, likesYou }) => device.showLikesYouNotif && likesYou > 0,
    says: (t, { likesYou }) => ({
      title: `💞 ${fill(t('{{1}} members like you!'), likesYou)}`,
      message: t('Check them out now! Start liking to see if you have a match!'),
    }),
  },
  {
    id: 'daily-reward',
    type: AppNotifType.DailyReward,
    timer: 8000,
    holds: ({ me, device, now }) =>
      device.showDailyRewardNotif && (!me.freeSpinDate || isOlderThan(me.freeSpinDate, now, 1)),
    says: (t) => ({
      title: `🎁 ${t('Daily reward available!')}`,
      message: t('Press here to spin the jackpot wheel!'),
    }),
  },
];

/** The reminders whose rules hold, in the order in which they are shown. */
export const dueReminders = (situation: Situation, t: Translate): AppNotif[] =>
  rules
    .filter(({ holds }) => holds(situation))
    .map(({ id, type, timer, says }) => ({ id, type, timer, payload: '', ...says(t, situation) }));
