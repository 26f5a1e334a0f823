import { createHash, randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { json, type Route } from '../http/route';

/** `type` chooses the badge that counts it; `url` is the link that a tap starts the app on. */
export type Push = { title: string; body: string; data: { type: string; url?: string } };

// Outside any world, so that an open page goes on listening after a fresh start.
const openPages = new EventEmitter().setMaxListeners(0);

/** Made from the secret that a browser keeps, so they outlast this server's run. */
function tokensOf(browser: string) {
  const digest = (purpose: string) =>
    createHash('sha256').update(`${purpose} ${browser}`).digest('base64url').slice(0, 22);
  return { expoPushToken: `relay-${digest('relay')}`, deviceToken: `browser-${digest('device')}` };
}

/** Reaches the pages that are open now. Nothing is kept for later, and a real phone's token leads nowhere. */
export function relayPush(expoPushToken: string, push: Push) {
  openPages.emit(`to ${expoPushToken}`, { id: randomUUID(), ...push });
}

/** Hears what is pushed to that token until the returned function is called. */
export function onRelayed(expoPushToken: string, listener: (push: Push) => void) {
  openPages.on(`to ${expoPushToken}`, listener);
  return () => void openPages.off(`to ${expoPushToken}`, listener);
}

export const pushRelayRoutes: Route[] = [
  { method: 'GET', path: '/push/relay', answer: () => json({ relay: true }) },
  { method: 'GET', path: '/push/tokens/:browser', answer: ({ param }) => json(tokensOf(param('browser'))) },
  {
    method: 'GET',
    path: '/push/events/:browser',
    answer: ({ param }) => {
      const { expoPushToken } = tokensOf(param('browser'));
      return { status: 200, events: (send) => onRelayed(expoPushToken, send) };
    },
  },
];
