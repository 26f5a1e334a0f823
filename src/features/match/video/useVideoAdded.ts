import { useApolloClient } from '@apollo/client/react';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { showToast } from '@/core/toasts';
import { useReview } from '@/core/useReview';
import { SECOND } from '@/model/dates';

/** Gives what follows the upload of a match video. `then` runs only if the member is still on the screen. */
export function useVideoAdded(event: string) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const { check } = useReview();

  return function onUploadSuccess(then?: () => void) {
    // An open screen asks again; one that opens later must not find the old answer.
    client.cache.evict({ fieldName: 'meMatchVideo' });
    close.andThen(then);
    showToast('You added a new match video!', 'success');
    track(event);
    setTimeout(check, SECOND);
  };
}
