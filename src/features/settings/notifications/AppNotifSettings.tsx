import { useStore } from 'zustand';
import { useLocale } from '@/core/language/useLocale';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { SettingsNote } from '@/features/settings/SettingsNote';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { SettingCard } from '@/ui/surfaces/SettingCard';

declare module '@/core/navigation/routes' {
  interface Routes {
    AppNotifSettings: undefined;
  }
}

const switches = [
  ['Snap Flirt reminder', 'showSnapFlirtReminder', 'setShowSnapFlirtReminder'],
  ['Snap Flirt challenge', 'showSnapFlirtChallengeNotif', 'setShowSnapFlirtChallengeNotif'],
  ['Likes reminder', 'showLikeReminder', 'setShowLikeReminder'],
  ['Pending matches', 'showUnhandledMatchesNotif', 'setShowUnhandledMatchesNotif'],
  ['Matching info', 'showMatchingInfoNotif', 'setShowMatchingInfoNotif'],
  ['Likes you', 'showLikesYouNotif', 'setShowLikesYouNotif'],
  ['Daily reward', 'showDailyRewardNotif', 'setShowDailyRewardNotif'],
] as const;

/** Which kinds of banner this device raises. */
export function AppNotifSettings() {
  const { t } = useLocale();
  const store = useStore(useAppNotifStore);
  return (
    <ScrollScreen>
      <SettingsNote>{t('These are notification settings for this device.')}</SettingsNote>
      <SettingCard heading={t('App notifications')}>
        {switches.map(([label, flag, setter]) => (
          <SwitchRow key={flag} label={t(label)} value={store[flag]} onChange={store[setter]} />
        ))}
      </SettingCard>
    </ScrollScreen>
  );
}
