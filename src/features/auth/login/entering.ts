import type { ApolloClient } from '@apollo/client';
import { ME } from '@/api/main/me';
import { startSession } from '@/core/client/session';
import { APP_PLATFORM } from '@/core/constants';
import { currentLanguage } from '@/core/language/translations';
import { meVariables } from '@/core/members/useMe';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { track } from '@/core/telemetry/useAmplitude';
import { logEvent } from '@/core/telemetry/useAnalytics';
import { appLogger } from '@/device/log';
import { appStateForegroundNotifCheck } from '@/features/notifications/banners/reminderChecks';

const REMINDER_DELAY = 500;

/** What the authentication service is told about this device. */
export function thisDevice() {
  const { expoPushToken, deviceToken } = useAuthStore.getState();
  return { appPlatform: APP_PLATFORM, expoPushToken, deviceToken };
}

/** The same for the calls that want a missing token left out, not null. */
export function thisDeviceWithoutNulls() {
  const { appPlatform, expoPushToken, deviceToken } = thisDevice();
  return { appPlatform, expoPushToken: expoPushToken ?? undefined, deviceToken: deviceToken ?? undefined };
}

/** What every start of a sign-up is sent with. */
export const newAccount = () => ({ lang: currentLanguage(), ...thisDevice() });

/** Enters the app. The token comes first: a signed-in screen's request without it would end the sign-in. */
export async function finishSignIn(client: ApolloClient, token: string, type: 'email' | 'google' | 'apple') {
  await startSession(client, token);
  useAuthStore.getState().setAuthenticated(true);
  track('login_success', { login_type: type });
  void logEvent('login', { type });
  await client
    .query({ query: ME, variables: meVariables, fetchPolicy: 'network-only' })
    .catch((error) => appLogger.debug('Could not fetch the member after the sign-in', error));
  setTimeout(() => void appStateForegroundNotifCheck(client), type === 'email' ? REMINDER_DELAY : 0);
}

/** Leads a new account to its first step, still signed out but with the token that the steps are sent with. */
export async function beginSignup(
  client: ApolloClient,
  { userId, token }: { userId: string; token: string },
  way: 'join' | 'google' | 'apple',
) {
  useAuthStore.getState().setSignupProcessType(way === 'join' ? 'join' : 'social');
  track(`signup_start_${way}`, {}, userId);
  await startSession(client, token);
  await new Promise<void>((closed) => leaveDialogs(closed));
  navigate('SignupGenderScreen', { userId });
}
