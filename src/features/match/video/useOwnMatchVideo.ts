import { useState } from 'react';
import { DELETE_MATCH_VIDEO, ME_MATCH_VIDEO } from '@/api/main/uploads';
import { useAction } from '@/core/client/useAction';
import { translate } from '@/core/language/translations';
import { messageOf, showError, showToast } from '@/core/toasts';
import { appLogger } from '@/device/log';
import type { MediaData } from '@/features/media/mediaData';
import { checkFileAfresh } from '@/features/media/upload/checkFileAfresh';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';
import { translateIfKnown } from '@/model/translate';
import { useVideoAdded } from './useVideoAdded';

/** Publishing a picked video as the member's match video, and deleting that. */
export function useOwnMatchVideo(picked: MediaData | undefined, removePicked: () => void) {
  const [uploadError, setUploadError] = useState<unknown>();
  const onUploadSuccess = useVideoAdded('added_new_match_video');
  const { upload, loading: uploading } = useMediaUpload('matchVideo', onUploadError);

  // The error box may lie below the screen's edge, or the member have left.
  function onUploadError(error: unknown) {
    appLogger.error('Could not upload a match video', error);
    setUploadError(error);
    showError(error);
  }

  async function handlePublish() {
    if (!picked) return showToast('Please select a video to upload.');
    setUploadError(undefined);
    if (await upload(picked, undefined, checkFileAfresh)) onUploadSuccess();
  }

  const [deleteVideo] = useAction(DELETE_MATCH_VIDEO, {
    success: 'Match video deleted.',
    // It may be the picked one, of which only the answer got lost: the next try would take it for stored.
    onSuccess: removePicked,
    refetch: [ME_MATCH_VIDEO],
    awaitRefetch: true,
    logAs: 'DELETE_MATCH_VIDEO',
    onError: (error) =>
      showToast(
        `${translate('Could not delete match video.')} ${translateIfKnown(translate, messageOf(error))}`,
        'error',
      ),
  });

  return { handlePublish, uploading, uploadError, handleDelete: () => deleteVideo({}) };
}
