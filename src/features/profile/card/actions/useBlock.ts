import type { DocumentNode } from '@apollo/client';
import { ADD_BLOCK, ME_BLOCKS, ME_FAVORITES, ME_FOLLOWING, ME_FRIENDS } from '@/api/main/members';
import { useAction } from '@/core/client/useAction';
import { track } from '@/core/telemetry/useAmplitude';
import { showToast } from '@/core/toasts';
import { dropFromDeck } from '@/features/match/deck/dropFromDeck';

/** Gives `block(userId)`, which asks no question and says whether it worked. It outlives its caller. */
export function useBlock(meId: string, alsoRefetch: DocumentNode[] = []) {
  const [addBlock] = useAction(ADD_BLOCK, {
    refetch: [ME_BLOCKS, ME_FOLLOWING, ME_FAVORITES, ME_FRIENDS, ...alsoRefetch],
    onError: () => showToast('Failed to add block.', 'error'),
  });

  return async (userId: string) => {
    if (!(await addBlock({ userId }))) return false;
    dropFromDeck(userId);
    track('user_block_added', {}, meId);
    return true;
  };
}
