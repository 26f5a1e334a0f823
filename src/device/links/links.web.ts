import { APP_SCHEME } from '@/device/settings';

export { currentAddress, showAddress } from './browserHistory';

/** Wherever the site is served, its address counts as one of the app's own links. */
export const launchLink = () => `${APP_SCHEME}:/${location.pathname}`;

/** A link opened in a browser loads the page anew. */
export const onLinkOpened = (_listener: (url: string) => void) => () => {};
