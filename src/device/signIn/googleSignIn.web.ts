import { settings } from '@/device/settings';
import { googleProvider } from './googleProvider';
import type { GoogleAnswer } from './googleSignIn.types';
import { openSignInWindow } from './signInWindow.web';

/** Asks in a window of its own. A page can keep no client secret, so it asks for the token itself. */
export async function promptGoogle(standInOrigin: string): Promise<GoogleAnswer> {
  const google = googleProvider(settings.GOOGLE_WEB_CLIENT_ID, standInOrigin);
  const state = crypto.getRandomValues(new Uint32Array(4)).join('-');
  const question = new URLSearchParams({
    client_id: google.clientId,
    redirect_uri: `${location.origin}/oauthredirect.html`,
    response_type: 'token',
    scope: google.scopes.join(' '),
    prompt: 'select_account',
    state,
  });
  const popup = openSignInWindow(`${google.authorizationEndpoint}?${question}`, location.origin);
  if (!popup) return { type: 'error', description: 'The browser blocked the sign-in window.' };

  const address = await popup.lastAddress;
  if (!address) return { type: 'dismiss' };
  const answer = new URLSearchParams(address.split('#')[1]);
  if (answer.get('state') !== state) {
    return { type: 'error', description: 'The answer does not belong to this sign-in.' };
  }
  if (answer.has('error'))
    return { type: 'error', description: answer.get('error_description') ?? undefined };
  return { type: 'success', accessToken: answer.get('access_token') ?? undefined };
}
