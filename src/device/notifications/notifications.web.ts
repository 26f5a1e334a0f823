// No pushes reach the app in a browser.

export function presentNotificationsInForeground() {}

export const onPushReceived = (_listener: (data: string | undefined) => void) => () => {};

export const tappedNotificationLink = () => null;

export function setAppIconBadge(_count: number) {}
