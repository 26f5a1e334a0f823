import type { ApolloClient } from '@apollo/client';
import { AppState } from 'react-native';
import { CHATS } from '@/api/main/chats';
import { NOTIFICATIONS } from '@/api/main/notifications';
import { refetchLive } from '@/core/client/refetch';
import { completeTexts } from '@/core/language/translations';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { handleTrackingPermission } from '@/core/telemetry/useAdConsent';
import { track } from '@/core/telemetry/useAmplitude';
import { appLogger } from '@/device/log';
import { appStateForegroundNotifCheck } from '@/features/notifications/banners/reminderChecks';
import { fetchBadges } from './badges';

export const applyTrackingPermission = () =>
  handleTrackingPermission().catch((error) =>
    appLogger.error('Could not apply the tracking permission', error),
  );

async function handleAppComeToForeground(client: ApolloClient) {
  void completeTexts();
  await applyTrackingPermission();
  track('app_state_foreground');
  if (!useAuthStore.getState().authenticated) return;
  // Whoever left one of these lists open comes back to it.
  void refetchLive(client, [CHATS, NOTIFICATIONS]);
  await appStateForegroundNotifCheck(client);
  // The member may have signed out meanwhile.
  if (useAuthStore.getState().authenticated) await fetchBadges(client);
}

/** Follows the app's moves between foreground and background until the returned function is called. */
export function followAppState(client: ApolloClient) {
  let current = AppState.currentState;
  const listener = AppState.addEventListener('change', (next) => {
    const wasAway = current === 'inactive' || current === 'background';
    current = next;
    if (next === 'background') track('app_state_background');
    if (next === 'active' && wasAway) void handleAppComeToForeground(client);
  });
  return () => listener.remove();
}
