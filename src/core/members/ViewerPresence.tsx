import { createContext, type ReactNode, use } from 'react';
import { useAuthStore } from '@/core/stores/useAuthStore';
import type { Maybe } from '@/model/maybe';
import { useMe } from './useMe';

const ShowsOnlineStatus = createContext<Maybe<boolean>>(undefined);

/** Reads the own record once for the pictures of all other members: a query in each row costs more than its picture. */
export function ViewerPresence({ children }: { children: ReactNode }) {
  // Emptying the cache at a sign-in ends a lasting watch.
  const me = useMe(useAuthStore('authenticated') ? 'cache-only' : 'standby');
  return <ShowsOnlineStatus value={me?.showOnlineStatus}>{children}</ShowsOnlineStatus>;
}

/** What `isShownOnline` needs to know of the viewer. */
export const useViewerPresence = () => ({ showOnlineStatus: use(ShowsOnlineStatus) });
