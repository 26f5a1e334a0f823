import { useEffect, useEffectEvent } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { AppNotifType } from '@/features/notifications/banners/appNotif';
import { closeNotification } from '@/features/notifications/banners/queue';
import { useAppNotifications } from '@/features/notifications/banners/useAppNotifications';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { isSameDay, SECOND } from '@/model/dates';

const NOTICE_ID = 'reel-challange';
const CHALLENGE_DAYS = 3;

/** Reminds of the video challenge, once a visit, unless the member has uploaded today. */
export function useChallengeNotice() {
  const { t } = useLocale();
  const me = useMe();
  const { addNotification } = useAppNotifications();
  const meId = me?._id;

  const raise = useEffectEvent(() => {
    if (!useAppNotifStore.getState().showReelChallengeNotif) return;
    if (me?.reelStreakDate && isSameDay(me.reelStreakDate, new Date())) return;
    const daysLeft = CHALLENGE_DAYS - (me?.reelStreakDays ?? 0);
    addNotification({
      id: NOTICE_ID,
      type: AppNotifType.ReelChallenge,
      title: `💞 ${t('3 days video challenge')} 💞`,
      message: t('You have {{1}} days left! Press for more info.').replaceAll('{{1}}', String(daysLeft)),
      payload: '',
      timer: 8 * SECOND,
    });
  });

  useEffect(() => {
    if (meId) raise();
    return () => closeNotification(NOTICE_ID);
  }, [meId]);
}
