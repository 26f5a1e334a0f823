import { useApolloClient } from '@apollo/client/react';
import { ME_PUSH } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { fetchAndUpdatePushTokens } from './syncPushTokens';

/** Gives the press of a button "Enable notifications", which records `event`. */
export function useEnableNotifications(event: string, onEnabled: () => void) {
  const client = useApolloClient();
  const me = useMe();
  const track = useTrack();
  const [attempt] = useOneAtATime();

  const register = () =>
    fetchAndUpdatePushTokens(client).catch((error) => {
      appLogger.error('Could not enable push notifications', error);
      return false;
    });

  async function enable() {
    track(event);
    if (!me || !(await register())) {
      return showToast('Failed to enable push notifications. Please try again later.', 'error');
    }
    showToast('Push notifications enabled!', 'success');
    await refetchLive(client, [ME_PUSH]);
    onEnabled();
  }
  return () => attempt(enable);
}
