import { settings } from '@/device/settings';
import { googleProvider } from './googleProvider';
import type { GoogleAnswer } from './googleSignIn.types';

const LOOK_EVERY = 300;

/** What the redirect page sends from the window; nothing when the window is closed before. */
function answerOf(popup: Window) {
  return new Promise<URLSearchParams | undefined>((resolve) => {
    // The page closes itself as it sends, so its message is given one more round to arrive.
    let closed = false;
    const watch = setInterval(() => (closed ? end() : (closed = popup.closed)), LOOK_EVERY);

    function listen({ source, origin, data }: MessageEvent) {
      const fromOurPage = source === popup && origin === location.origin;
      if (fromOurPage && typeof data === 'string') end(new URLSearchParams(data));
    }
    function end(answer?: URLSearchParams) {
      clearInterval(watch);
      window.removeEventListener('message', listen);
      resolve(answer);
    }
    window.addEventListener('message', listen);
  });
}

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
  const popup = window.open(`${google.authorizationEndpoint}?${question}`, '_blank', 'width=500,height=650');
  if (!popup) return { type: 'error', description: 'The browser blocked the sign-in window.' };

  const answer = await answerOf(popup);
  if (!answer) return { type: 'dismiss' };
  if (answer.get('state') !== state) {
    return { type: 'error', description: 'The answer does not belong to this sign-in.' };
  }
  if (answer.has('error'))
    return { type: 'error', description: answer.get('error_description') ?? undefined };
  return { type: 'success', accessToken: answer.get('access_token') ?? undefined };
}
