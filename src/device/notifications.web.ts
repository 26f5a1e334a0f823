// No pushes reach the app in a browser.

export function presentNotificationsInForeground() {}

export const onPushReceived = (_listener: (data: string | undefined) => void) => () => {};
