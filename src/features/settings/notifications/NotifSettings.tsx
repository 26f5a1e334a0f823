import { useEffect } from 'react';
import type { NotificationSettingsInput } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import {
  cancelNotification,
  NotificationId,
  startDailySpinReminder,
} from '@/core/reminders/scheduledNotifications';
import { notificationSwitch } from '@/features/settings/account/accountSettings';
import { AccountSwitchRow } from '@/features/settings/account/AccountSwitchRow';
import { useAccountSetting } from '@/features/settings/account/useAccountSetting';
import { WithSettings } from '@/features/settings/account/WithSettings';
import { SettingsNote } from '@/features/settings/SettingsNote';
import type { TextKey } from '@/model/translate';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { SettingCard } from '@/ui/surfaces/SettingCard';

declare module '@/core/navigation/routes' {
  interface Routes {
    NotifSettings: undefined;
  }
}

type Kinds = [label: TextKey, kind: keyof NotificationSettingsInput][];

const onBothChannels: Kinds = [
  ['Chat messages', 'newMessages'],
  ['Friend requests', 'friendRequests'],
  ['Post comments', 'comments'],
  ['Comment replies', 'replies'],
  ['Group invites', 'invites'],
  ['Matches', 'matches'],
  ['New posts', 'newPosts'],
];

const byPushOnly: Kinds = [
  ['Updates from who you follow', 'updatesFollowing'],
  ['Updates from friends', 'updatesFriends'],
  ['Updates from groups', 'updatesGroups'],
  ['Updates from matches', 'updatesMatches'],
  ['Updates to online users', 'updatesOnline'],
  ['New member signups (VIP)', 'signupNotifications'],
];

const logAs = 'Error updating settings: ';

export function NotifSettings() {
  const { t } = useLocale();
  return (
    <ScrollScreen>
      <SettingsNote>
        {t('These are settings on your user account and will affect all your devices.')}
      </SettingsNote>
      <WithSettings>
        <SettingCard heading={t('Push Notifications')}>
          <Switches kinds={onBothChannels} channel="push" />
          <DailySpinSwitch />
          <Switches kinds={byPushOnly} channel="push" />
        </SettingCard>
        <SettingCard heading={t('E-mail Notifications')}>
          <Switches kinds={onBothChannels} channel="email" />
        </SettingCard>
      </WithSettings>
    </ScrollScreen>
  );
}

function Switches({ kinds, channel }: { kinds: Kinds; channel: 'push' | 'email' }) {
  const { t } = useLocale();
  return kinds.map(([label, kind]) => (
    <AccountSwitchRow key={kind} label={t(label)} setting={notificationSwitch(kind, channel)} logAs={logAs} />
  ));
}

/** This reminder is the device's own, so it follows the switch whatever the server answers. */
function DailySpinSwitch() {
  const { t } = useLocale();
  const [on, change] = useAccountSetting(notificationSwitch('dailySpinReminder', 'push'), { logAs });

  useEffect(() => {
    if (!on) void cancelNotification(NotificationId.DailySpinReminder);
  }, [on]);

  function flip(wanted: boolean) {
    void change(wanted);
    if (wanted) void startDailySpinReminder();
  }

  return <SwitchRow label={t('Daily Free Spin Reminder')} value={on} onChange={flip} />;
}
