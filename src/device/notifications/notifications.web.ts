import { showInBrowser } from './browser.web';
import { onRelayedPush } from './relay.web';

export function presentNotificationsInForeground() {
  onRelayedPush(({ id, title, body }) => showInBrowser(title, body, id));
}

export const onPushReceived = (listener: (data: string | undefined) => void) =>
  onRelayedPush(({ data }) => listener(JSON.stringify(data)));

/** Only an open page gets pushes, so none ever starts the app. */
export const tappedNotificationLink = () => null;

export function setAppIconBadge(_count: number) {}
