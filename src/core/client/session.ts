import type { ApolloClient } from '@apollo/client';
import { closeAllModals, leaveDialogs } from '@/core/navigation/dialogs';
import { canGoBack, goBackTo } from '@/core/navigation/routes';
import { AUTH_STORE_KEY, useAuthStore } from '@/core/stores/useAuthStore';
import { secureStorage } from '@/device/data/secureStorage';
import { storage } from '@/device/data/storage';
import { appLogger } from '@/device/log';
import { dropMissedLogout } from './missedLogout';
import { cutOffRequests } from './sessionLink';

export const TOKEN_ITEM = 'auth_token';

export const readToken = () => secureStorage.getItem(TOKEN_ITEM);

/** For a new token of the same account; another account begins with `startSession`. */
export const storeToken = (token: string) => secureStorage.setItem(TOKEN_ITEM, token);

async function forgetMember(client: ApolloClient) {
  cutOffRequests();
  await client.clearStore();
}

/** From now on requests carry this token, and nothing is left of an account before it (an abandoned sign-up). */
export async function startSession(client: ApolloClient, token: string) {
  await forgetMember(client);
  // It names this device too, and would take the new member's pushes.
  await dropMissedLogout();
  useAuthStore.getState().setPagesKnowMember(false);
  await storeToken(token);
}

/** Ends the sign-in on this device. Every step runs, also when one before it fails. */
export async function clearAuth(client: ApolloClient) {
  const steps = [
    () => storage.removeItem(AUTH_STORE_KEY),
    () => storage.removeItem('chat-storage'),
    () => secureStorage.removeItem(TOKEN_ITEM),
    // This writes the store again, so that theme, language and push tokens outlast the sign-in.
    () => useAuthStore.getState().setAuthenticated(false),
    () => useAuthStore.getState().setMissesPushes(false),
    () => forgetMember(client),
  ];
  // A dialog would go on showing the member's things above the login screen.
  if (useAuthStore.getState().authenticated) closeAllModals();
  // A sign-up cannot go on without its token, and most of its steps have no way back.
  else if (canGoBack()) leaveDialogs(() => goBackTo('Login'));
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      appLogger.error('A step of the sign-out failed', error);
    }
  }
}
