import type { ReactNode } from 'react';

export type WatchedPageProps = {
  url: string;
  /** What screen readers call it. */
  title: string;
  /** Forgets first who has signed in on such pages. A browser's window remembers all the same. */
  forgetful: boolean;
  /** The card that it needs where it is shown in the app. */
  frame: (page: ReactNode) => ReactNode;
  /** Where the page has a window of its own, this stands in the app. */
  renderApart: (window: { isOpen: boolean; reopen: () => void }) => ReactNode;
  /** A window tells only of the redirect page, and is believed only from this origin. */
  redirectOrigin: string;
  /** Hears of an address, perhaps several times, and says whether the page ends there. */
  onAddress: (address: string) => boolean;
};
