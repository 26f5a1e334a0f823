import { appLogger } from '@/device/log';
import type { PushTokens } from './pushService.types';

type RelayedPush = { id: string; title: string; body: string; data: object };

const BROWSER_KEY = 'push-browser';

const listeners = new Set<(push: RelayedPush) => void>();
let line: EventSource | undefined;

/** The secret by which the relay knows this browser, and always gives it the same tokens. */
function thisBrowser() {
  const secret = localStorage.getItem(BROWSER_KEY) ?? crypto.getRandomValues(new Uint32Array(4)).join('-');
  localStorage.setItem(BROWSER_KEY, secret);
  return secret;
}

export async function hasRelay(origin: string) {
  try {
    const answer = await fetch(`${origin}/push/relay`);
    return (await answer.json()).relay === true;
  } catch (error) {
    appLogger.debug('No push relay', error);
    return false;
  }
}

/** Gives this browser's tokens. From then on the page hears what is pushed to them. */
export async function joinRelay(origin: string): Promise<PushTokens> {
  const browser = thisBrowser();
  const answer = await fetch(`${origin}/push/tokens/${browser}`);
  if (!answer.ok) throw new Error(`The push relay answered ${answer.status}.`);

  line?.close();
  line = new EventSource(`${origin}/push/events/${browser}`);
  line.addEventListener('message', ({ data }) => listeners.forEach((listener) => listener(JSON.parse(data))));
  return answer.json();
}

export function onRelayedPush(listener: (push: RelayedPush) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
