import type { ApolloClient, DocumentNode } from '@apollo/client';
import { CHATS } from '@/api/main/chats';
import { SPOTLIGHTS } from '@/api/main/credits';
import { CURRENT_APP_VERSION, ME } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import type { Area } from '@/core/navigation/areas';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { stampFilter } from '@/core/stores/useFilter';
import { type NavigationType, useUiStore } from '@/core/stores/useUiStore';
import { setAppIconBadge } from '@/device/notifications/notifications';

const FILTER_STAMP_PAUSE = 30_000;

const now = () => new Date().toISOString();

/** What a press on each area's tab or drawer item brings up to date. Each control makes its own. */
export function createAreaRefreshes(
  client: ApolloClient,
  type: NavigationType,
): Partial<Record<Area, () => void>> {
  const refetch = (...documents: DocumentNode[]) => void refetchLive(client, documents);
  let filterStamped = -Infinity;

  return {
    home() {
      useUiStore.getState().setLastVideoFeedRefresh(now());
      refetch(SPOTLIGHTS, CURRENT_APP_VERSION);
    },
    match() {
      if (Date.now() - filterStamped < FILTER_STAMP_PAUSE) return;
      filterStamped = Date.now();
      stampFilter();
    },
    chats() {
      const { setChatBadge, notifBadge } = useAuthStore.getState();
      setChatBadge(0);
      setAppIconBadge(notifBadge);
      refetch(SPOTLIGHTS);
      // The stamp leaves it to the list, which reloads only when it is some minutes old.
      if (type === 'tabs') useUiStore.getState().setLastChatListRefresh(now());
      else refetch(CHATS);
    },
    menu: () => refetch(ME),
  };
}
