import type { ApolloCache, Reference } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { DELETE_REEL, PAGED_REELS } from '@/api/main/reels';
import { useAction } from '@/core/client/useAction';
import type { TextKey } from '@/model/translate';

/** Takes a reel out of every list. A spotlight that shows it goes too, or the strip's answer would have a hole. */
function forgetReel(cache: ApolloCache, _id: string) {
  const id = cache.identify({ __typename: 'Reel', _id });
  cache.modify<{ spotlights: { nodes: Reference[] } }>({
    fields: {
      spotlights(held, { readField }) {
        const nodes = readField<Reference[]>('nodes', held) ?? [];
        return { ...held, nodes: nodes.filter((node) => readField<Reference>('reel', node)?.__ref !== id) };
      },
    },
  });
  cache.evict({ id });
}

type Options = {
  /** The text of the toast. */
  success: TextKey;
  /** Runs before the reel leaves the lists. */
  onDeleted?: () => void;
};

/** Gives `deleteReel()` for one of the member's own reels. It asks nothing first. */
export function useDeleteReel(reelId: string, { success, onDeleted }: Options) {
  const { cache } = useApolloClient();
  const [send] = useAction(DELETE_REEL, {
    success,
    refetch: [PAGED_REELS],
    onSuccess() {
      onDeleted?.();
      forgetReel(cache, reelId);
    },
  });
  return () => send({ reelId });
}
