import { useApolloClient } from '@apollo/client/react';
import type { InitialState } from '@react-navigation/native';
import { useEffect } from 'react';
import { sendMissedLogout } from '@/core/client/missedLogout';
import { completeTexts } from '@/core/language/translations';
import { initScheduledNotifications } from '@/core/reminders/scheduledNotifications';
import { initSounds } from '@/core/sounds';
import { useStoresRestored } from '@/core/stores/storedDocuments';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { onPushReceived } from '@/device/notifications/notifications';
import { type NetworkReport, onNetworkReport } from '@/device/system/network';
import { usePush } from '@/features/notifications/push/usePush';
import { NavController } from '@/navigation/NavController';
import { applyTrackingPermission, followAppState } from './appState';
import { countPush, useBadges } from './badges';
import { Providers } from './Providers';
import { followSharedSignIn } from './sharedSignIn';

type Props = { startOn?: InitialState };

export function App({ startOn }: Props) {
  // Started any earlier, the app would act on defaults: a signed-in member would see the login screen flash.
  const restored = useStoresRestored();
  return <Providers>{restored && <StartedApp startOn={startOn} />}</Providers>;
}

/** What a missing network has left undone. */
function catchUp({ isConnected }: NetworkReport) {
  if (!isConnected) return;
  void sendMissedLogout();
  void completeTexts();
}

function StartedApp({ startOn }: Props) {
  const client = useApolloClient();
  const theme = useAuthStore('theme');

  useEffect(() => {
    initSounds();
    void applyTrackingPermission();
  }, []);
  useEffect(() => followAppState(client), [client]);
  useEffect(() => followSharedSignIn(), []);
  useEffect(() => onNetworkReport(catchUp), []);
  usePush();
  useBadges();
  useEffect(() => void initScheduledNotifications(), []);
  useEffect(() => onPushReceived(countPush), []);
  useEffect(() => {
    if (!theme) useAuthStore.getState().setTheme('dark');
  }, [theme]);

  return <NavController startOn={startOn} />;
}
