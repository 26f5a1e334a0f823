import { addEventListener, getLinkingURL } from 'expo-linking';

/** The link that started the app. */
export const launchLink = getLinkingURL;

/** Tells of each link that is opened while the app runs. */
export function onLinkOpened(listener: (url: string) => void) {
  const subscription = addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** The path in a browser's address bar. A phone has none. */
export const currentAddress = () => '/';
export function showAddress(_path: string) {}
