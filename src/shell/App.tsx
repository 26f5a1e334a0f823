import { useApolloClient } from '@apollo/client/react';
import { hide as hideSplash } from 'expo-splash-screen';
import { useEffect } from 'react';
import { initSounds } from '@/core/sounds';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { onPushReceived } from '@/device/notifications/notifications';
import { NavController } from '@/navigation/NavController';
import { applyTrackingPermission, followAppState } from './appState';
import { countPush } from './badges';
import { Providers } from './Providers';

export function App() {
  const client = useApolloClient();
  const theme = useAuthStore('theme');
  const authRestored = useAuthStore('restored');
  const uiRestored = useUiStore('restored');
  // Drawn any earlier, a signed-in member would see the login screen flash and lose the link they came by.
  const restored = authRestored && uiRestored;

  useEffect(() => {
    initSounds();
    void applyTrackingPermission();
  }, []);
  useEffect(() => followAppState(client), [client]);
  useEffect(() => onPushReceived(countPush), []);
  useEffect(() => {
    if (!theme) useAuthStore.getState().setTheme('dark');
  }, [theme]);
  useEffect(() => {
    if (restored) hideSplash();
  }, [restored]);

  return <Providers>{restored && <NavController />}</Providers>;
}
