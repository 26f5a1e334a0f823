import { print } from 'graphql';
import { LOGOUT } from '@/api/auth';
import type { LogoutArgs } from '@/api/types';
import { endpointOf } from '@/core/addresses';
import { secureStorage } from '@/device/data/secureStorage';
import { appLogger } from '@/device/log';

const ITEM = 'missed_logout';

/** The longest that a silent server keeps the member waiting. */
const PATIENCE = 3000;

type Logout = { token: string; args: LogoutArgs };

/** Not through the client: it would add the next member's token, and end their sign-in where this one is refused. */
async function post({ token, args }: Logout) {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE);
  const answer = await fetch(endpointOf('api-auth'), {
    method: 'POST',
    headers: {
      accept: 'application/json',
      'content-type': 'application/json',
      authorization: `Bearer ${token}`,
    },
    body: JSON.stringify({ operationName: 'logout', query: print(LOGOUT), variables: { args } }),
    signal: patience.signal,
  }).finally(() => clearTimeout(timer));
  if (answer.status >= 500) throw new Error(`Status ${answer.status}`);
}

export const dropMissedLogout = () => secureStorage.removeItem(ITEM);

/** Sends the last sign-out again if the server has missed it: else the device would go on getting that member's pushes. */
export async function sendMissedLogout() {
  try {
    const kept = await secureStorage.getItem(ITEM);
    if (!kept) return;
    await post(JSON.parse(kept));
    await dropMissedLogout();
  } catch (error) {
    appLogger.error('logout', error);
  }
}

/** Tells the server of a sign-out, now or later. It never fails. */
export async function sendLogout(logout: Logout) {
  await secureStorage
    .setItem(ITEM, JSON.stringify(logout))
    .catch((error) => appLogger.error('Could not keep the logout', error));
  await sendMissedLogout();
}
