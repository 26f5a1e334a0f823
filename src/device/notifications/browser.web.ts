import { appLogger } from '@/device/log';

export const browserNotifies = () => 'Notification' in globalThis;

export const browserMayNotify = () => browserNotifies() && Notification.permission === 'granted';

/** Of several with the same `tag` one is shown, however many tabs are open. A tap brings the page forward. */
export function showInBrowser(title: string, body: string, tag: string) {
  if (!browserMayNotify()) return;
  try {
    const shown = new Notification(title, { body, tag, icon: '/icon256.png' });
    shown.addEventListener('click', () => {
      window.focus();
      shown.close();
    });
  } catch (error) {
    // A phone's browser lets no page show one.
    appLogger.debug('Could not show a notification', error);
  }
}
