import { DAY, HOUR } from '@/model/dates';
import { inEnglish } from '@/model/translate';
import { dueReminders, type Situation } from './reminderRules';
import { useAppNotifStore } from './useAppNotifStore';

const now = Date.parse('2026-06-10T12:00:00Z');
const ago = (time: number) => new Date(now - time).toISOString();
const liked = (likeStreakCount: number) => ({
  likeStreak: { __typename: 'LikeStreak' as const, likeStreakCount, likeStreakDays: 0, likeStreakDaysMax: 0 },
});

const nothingDue: Situation = {
  me: {
    created: ago(30 * DAY),
    totalReels: 1,
    ...liked(20),
    snapFlirts: 0,
    snapFlirtStreakDays: null,
    snapFlirtStreakDate: null,
    profilePhotoUploadId: 'photo',
    freeSpinDate: ago(DAY),
  },
  device: useAppNotifStore.getInitialState(),
  guide: { onboardingStarted: true, finishedOnboarding: true },
  route: 'ReelsHome',
  mayAskForRating: false,
  unopenedGifts: 0,
  likesYou: 0,
  now,
};

type Change = Partial<Omit<Situation, 'me' | 'device'>> & {
  me?: Partial<Situation['me']>;
  device?: Partial<Situation['device']>;
};

const dueWith = ({ me, device, ...rest }: Change) =>
  dueReminders(
    { ...nothingDue, ...rest, me: { ...nothingDue.me, ...me }, device: { ...nothingDue.device, ...device } },
    inEnglish,
  );

const inGuide = { onboardingStarted: true, finishedOnboarding: false };

test.each<[Change, string[]]>([
  [{}, []],
  [{ guide: inGuide }, ['onboarding-reminder']],
  [{ guide: inGuide, route: 'Menu', me: { snapFlirts: 2, profilePhotoUploadId: null } }, []],
  [{ me: { totalReels: 0 }, device: { lastUploadReelNotification: ago(DAY) } }, []],
  [
    { me: { totalReels: 0 }, device: { lastUploadReelNotification: ago(DAY + 1) } },
    ['first-reel-boost-reminder'],
  ],
  [{ me: { ...liked(19), snapFlirts: 2 } }, ['like-streak-reminder']],
  [{ me: { ...liked(19), snapFlirts: 2 }, device: { showLikeReminder: false } }, ['snap-flirt-reminder']],
  [{ me: { likeStreak: null, snapFlirts: 2 } }, ['snap-flirt-reminder']],
  [{ me: { snapFlirts: 2 }, device: { showSnapFlirtReminder: false } }, []],
  [{ me: { snapFlirtStreakDays: 2, snapFlirtStreakDate: ago(DAY) } }, []],
  [{ me: { snapFlirtStreakDays: 2 }, device: { showSnapFlirtChallengeNotif: false } }, []],
  [{ mayAskForRating: true, me: { created: ago(HOUR) } }, []],
  [{ likesYou: 3, device: { showLikesYouNotif: false } }, []],
  [{ me: { freeSpinDate: ago(DAY + 1) } }, ['daily-reward']],
  [{ me: { freeSpinDate: null }, device: { showDailyRewardNotif: false } }, []],
])('%j gives %j', (change, ids) => {
  expect(dueWith(change).map(({ id }) => id)).toEqual(ids);
});

test('many reminders come in the order of their rules, with their numbers', () => {
  const due = dueWith({
    me: {
      totalReels: 0,
      ...liked(0),
      profilePhotoUploadId: null,
      snapFlirtStreakDays: 2,
      freeSpinDate: null,
    },
    mayAskForRating: true,
    unopenedGifts: 1,
    likesYou: 12,
  });
  expect(due).toMatchObject([
    { id: 'first-reel-boost-reminder' },
    { message: 'Like 20 more people today to start earning rewards!' },
    { id: 'photo-reminder', timer: undefined },
    { message: 'You have 5 days left! Press for more info.' },
    { id: 'rating-request' },
    { id: 'gifts-badge' },
    { title: '💞 12 members like you!' },
    { id: 'daily-reward' },
  ]);
});
