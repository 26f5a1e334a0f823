import { CHAT } from '@/api/main/chats';
import { ADD_BLOCK, ME_BLOCKS, ME_FAVORITES, ME_FOLLOWING, ME_FRIENDS } from '@/api/main/members';
import { useAction } from '@/core/client/useAction';
import { useTrack } from '@/core/members/useTrack';
import { showToast } from '@/core/toasts';
import { dropFromDeck } from '@/features/match/deck/dropFromDeck';

/** Gives `block(userId)`, which asks no question and says whether it worked. It outlives its caller. */
export function useBlock() {
  const track = useTrack();
  const [addBlock] = useAction(ADD_BLOCK, {
    refetch: [ME_BLOCKS, ME_FOLLOWING, ME_FAVORITES, ME_FRIENDS, CHAT],
    onError: () => showToast('Failed to add block.', 'error'),
  });

  return async (userId: string) => {
    if (!(await addBlock({ userId }))) return false;
    dropFromDeck(userId);
    track('user_block_added');
    return true;
  };
}
