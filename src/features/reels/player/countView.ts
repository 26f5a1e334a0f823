import type { ApolloClient } from '@apollo/client';
import { VIEW_REEL } from '@/api/main/reels';
import { runAction } from '@/core/client/useAction';
import { onReset } from '@/core/stores/reset';
import type { PlayerKind } from './playerKinds';

/** The reels whose count is under way or accepted. */
const counted: Record<PlayerKind, Set<string>> = { feed: new Set(), forYou: new Set() };
onReset(() => Object.values(counted).forEach((ids) => ids.clear()));

/** Each kind of player counts a reel once a run. One that failed is counted when it is next seen. */
export function countView(client: ApolloClient, kind: PlayerKind, reelId: string, onSuccess?: () => void) {
  if (counted[kind].has(reelId)) return;
  counted[kind].add(reelId);
  const onError = () => counted[kind].delete(reelId);
  void runAction(client, VIEW_REEL, { reelId }, { onSuccess, onError, logAs: 'Could not count a view' });
}
