import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { ME_PUSH } from '@/api/main/me';
import { useMe } from '@/core/members/useMe';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { checkNotificationPermissions } from './syncPushTokens';

/** Keeps the server's push tokens in line with the device's: after each answer, and whenever either pair changes. */
export function usePushCheck() {
  const client = useApolloClient();
  const signedIn = useMe() !== null;
  const { data, loading, error } = useQuery(ME_PUSH, { fetchPolicy: 'network-only' });
  const expoPushToken = useAuthStore('expoPushToken');
  const deviceToken = useAuthStore('deviceToken');
  const mePush = signedIn && !loading && !error ? data?.mePush : undefined;

  useEffect(() => {
    if (mePush) void checkNotificationPermissions(client, mePush);
  }, [client, mePush, expoPushToken, deviceToken]);
}
