import { useEffect, useEffectEvent } from 'react';
import type { Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { AppNotifType } from '@/features/notifications/banners/appNotif';
import { closeNotification } from '@/features/notifications/banners/queue';
import { useAppNotifications } from '@/features/notifications/banners/useAppNotifications';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { SECOND } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { type Challenge, progressIn, streaks } from '@/model/member/streaks';
import { fill } from '@/model/translate';

const notices = {
  reel: {
    id: 'reel-challange',
    type: AppNotifType.ReelChallenge,
    timer: 8 * SECOND,
    allowedBy: 'showReelChallengeNotif',
    leavesWithScreen: true,
  },
  snapFlirt: {
    id: 'snap-flirt-challange',
    type: AppNotifType.SnapFlirtChallenge,
    timer: 6 * SECOND,
    allowedBy: 'showSnapFlirtChallengeNotif',
    leavesWithScreen: false,
  },
} as const;

/** Reminds of a challenge, once a visit, unless today counts already. */
export function useChallengeNotice(challenge: Challenge, me: Maybe<Me>) {
  const { t } = useLocale();
  const { addNotification } = useAppNotifications();
  const { id, type, timer, allowedBy, leavesWithScreen } = notices[challenge];
  const meId = me?._id;

  const raise = useEffectEvent(() => {
    const { daysLeft, doneToday } = progressIn(challenge, me);
    if (doneToday || !useAppNotifStore.getState()[allowedBy]) return;
    addNotification({
      id,
      type,
      timer,
      title: `💞 ${t(streaks[challenge].name)} 💞`,
      message: fill(t('You have {{1}} days left! Press for more info.'), daysLeft),
      payload: '',
    });
  });

  useEffect(() => {
    if (meId) raise();
    if (leavesWithScreen) return () => closeNotification(id);
  }, [meId, id, leavesWithScreen]);
}
