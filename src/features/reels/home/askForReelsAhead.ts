import type { ApolloClient } from '@apollo/client';
import { PAGED_REELS } from '@/api/main/reels';
import { askAhead } from '@/core/client/aheadLink';
import { useFilter } from '@/core/stores/useFilter';

export const REELS_PAGE_SIZE = 40;

/** What the home screen's grid asks for first. */
export function askForReelsAhead(client: ApolloClient) {
  const { safeSearch } = useFilter.getState();
  askAhead(client, PAGED_REELS, { feedType: 'PUBLIC', safeSearch }, { limit: REELS_PAGE_SIZE });
}
