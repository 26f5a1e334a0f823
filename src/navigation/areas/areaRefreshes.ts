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
import { checkUnhandledMatches } from '@/features/notifications/banners/reminderChecks';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { HOUR } from '@/model/dates';

const FILTER_STAMP_PAUSE = 30_000;
const MATCHES_CHECK_PAUSE = 2 * HOUR;

const now = () => new Date().toISOString();

/** What a press on each area's tab or drawer item brings up to date. Each control makes its own. */
export function createAreaRefreshes(
  client: ApolloClient,
  type: NavigationType,
): Partial<Record<Area, () => void>> {
  const refetch = (...documents: DocumentNode[]) => void refetchLive(client, documents);
  let filterStamped = -Infinity;
  let matchesChecked = -Infinity;

  function remindOfMatches() {
    const { showUnhandledMatchesNotif } = useAppNotifStore.getState();
    if (!showUnhandledMatchesNotif || Date.now() - matchesChecked < MATCHES_CHECK_PAUSE) return;
    matchesChecked = Date.now();
    void checkUnhandledMatches(client);
  }

  return {
    home() {
      useUiStore.getState().setLastVideoFeedRefresh(now());
      refetch(SPOTLIGHTS, CURRENT_APP_VERSION);
    },
    match() {
      if (type === 'tabs') remindOfMatches();
      if (Date.now() - filterStamped < FILTER_STAMP_PAUSE) return;
      filterStamped = Date.now();
      stampFilter();
    },
    chats() {
      const { chatBadge, setChatBadge, notifBadge } = useAuthStore.getState();
      setChatBadge(0);
      setAppIconBadge(notifBadge);
      refetch(SPOTLIGHTS);
      // The stamp leaves it to the list, which reloads only when it is some minutes old: too old for a new message.
      if (type === 'tabs' && chatBadge === 0) useUiStore.getState().setLastChatListRefresh(now());
      else refetch(CHATS);
    },
    menu: () => refetch(ME),
  };
}
