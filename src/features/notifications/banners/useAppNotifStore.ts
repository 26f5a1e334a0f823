import { createDeviceStore } from '@/core/stores/createDeviceStore';
import type { AppNotif } from './appNotif';

/** Whether a kind may be queued. They are the device's, whoever is signed in. */
const switches = {
  showSnapFlirtReminder: true,
  showLikeReminder: true,
  showSnapFlirtChallengeNotif: true,
  showUnhandledMatchesNotif: true,
  showMatchingInfoNotif: true,
  showReelChallengeNotif: true,
  showLikesYouNotif: true,
  showDailyRewardNotif: true,
};
export type AppNotifSwitch = keyof typeof switches;

export type AppNotifData = typeof switches & {
  /** The first one is shown. */
  notifications: AppNotif[];
  /** The member for whom they were queued. */
  ownerId: string | null;
  /** When the first-reel reminder was last queued, as ISO 8601 text. */
  lastUploadReelNotification: string | null;
  /** Set only on the devices of tests and measurements: no rule runs and nothing is queued. */
  quiet: boolean;
};

const defaults: AppNotifData = {
  ...switches,
  notifications: [],
  ownerId: null,
  lastUploadReelNotification: null,
  quiet: false,
};

const isQueue = (stored: unknown) =>
  Array.isArray(stored) &&
  stored.every((entry) => ['id', 'title', 'message'].every((field) => typeof entry?.[field] === 'string'));

export const useAppNotifStore = createDeviceStore(
  'appnotif-storage',
  defaults,
  (update) => ({ turnOff: (name: AppNotifSwitch) => update({ [name]: false }) }),
  { notifications: isQueue },
);
