import type { ApolloClient } from '@apollo/client';
import { ME_PUSH, UPDATE_PUSH_TOKENS } from '@/api/main/me';
import { runAction } from '@/core/client/useAction';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';
import { pushService } from '@/device/notifications/pushService';
import type { PushTokens } from '@/device/notifications/pushService.types';
import { holdsToken, type PushStep, stepsToSync } from './pushTokens';
import { NO_TOKENS, registerForPushNotificationsAsync } from './usePush';

function storedTokens(): PushTokens {
  const { expoPushToken, deviceToken } = useAuthStore.getState();
  return { expoPushToken, deviceToken };
}

function storeTokens({ expoPushToken, deviceToken }: PushTokens) {
  useAuthStore.getState().setExpoPushToken(expoPushToken);
  useAuthStore.getState().setDeviceToken(deviceToken);
}

/** Says whether the server has accepted them. */
async function updatePushTokensOnMe(client: ApolloClient, tokens: PushTokens) {
  const answer = await runAction(client, UPDATE_PUSH_TOKENS, tokens, {
    onError: (error) => appLogger.error('Could not update the push tokens', error),
    // The warning goes by this. No refetch: with a server that keeps other tokens the check would never end.
    onSuccess() {
      if (!holdsToken(tokens)) return;
      client.cache.updateQuery(
        { query: ME_PUSH },
        (held) => held && { mePush: { ...held.mePush, ...tokens } },
      );
    },
  });
  return answer !== undefined;
}

/** Registers, with the system's prompt if need be, and says whether the server now holds both tokens. */
export async function fetchAndUpdatePushTokens(client: ApolloClient) {
  const tokens = await registerForPushNotificationsAsync();
  if (!tokens?.expoPushToken || !tokens.deviceToken) return false;
  storeTokens(tokens);
  return updatePushTokensOnMe(client, tokens);
}

async function removeFromServer(client: ApolloClient) {
  await updatePushTokensOnMe(client, NO_TOKENS);
  const { data } = await client.query({ query: ME_PUSH, fetchPolicy: 'network-only' });
  if (data && holdsToken(data.mePush)) appLogger.error('The server did not remove the push tokens');
}

const steps: Record<PushStep, (client: ApolloClient) => unknown> = {
  forgetStored: () => storeTokens(NO_TOKENS),
  removeFromServer,
  sendStored: (client) => updatePushTokensOnMe(client, storedTokens()),
  register: fetchAndUpdatePushTokens,
};

/** Never shows a prompt, and never fails: a failure is logged. */
export async function checkNotificationPermissions(client: ApolloClient, mePush: PushTokens) {
  try {
    const granted = await pushService.hasPermission();
    for (const step of stepsToSync(granted, storedTokens(), mePush)) await steps[step](client);
  } catch (error) {
    appLogger.error('Could not check the push tokens', error);
  }
}
