afterEach(() => {
  Reflect.deleteProperty(globalThis, 'Notification');
  Reflect.deleteProperty(globalThis, 'EventSource');
});

/** Gives jsdom notifications for one test: the permission as it stands, the prompt, and what has been shown. */
export function browserWithNotifications(permission: NotificationPermission) {
  const shown: string[] = [];
  const requestPermission = jest.fn(async (): Promise<NotificationPermission> => browser.permission);
  const browser = Object.assign(
    function Notification(title: string, { body }: NotificationOptions) {
      shown.push(`${title} / ${body}`);
      return new EventTarget();
    },
    { permission, requestPermission, shown },
  );
  const EventSource = function () {
    return Object.assign(new EventTarget(), { close() {} });
  };
  Object.assign(globalThis, { Notification: browser, EventSource });
  return browser;
}
