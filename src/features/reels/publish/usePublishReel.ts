import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { PAGED_REELS } from '@/api/main/reels';
import { refetchLive } from '@/core/client/refetch';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { showError, showToast } from '@/core/toasts';
import { useReview } from '@/core/useReview';
import { appLogger } from '@/device/log';
import type { MediaData } from '@/features/media/mediaData';
import { checkFileAfresh } from '@/features/media/upload/checkFileAfresh';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';
import { SECOND } from '@/model/dates';

/** By then the server has made the thumbnail. */
const PROCESSING_TIME = 6 * SECOND;

export function usePublishReel(video: MediaData | undefined) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const { check } = useReview();
  const [uploadError, setUploadError] = useState<unknown>();
  const picked = useRef(video);
  useEffect(() => {
    picked.current = video;
  }, [video]);

  // The error box may lie below the screen's edge, or the member have left.
  function onUploadError(error: unknown) {
    appLogger.error('onUploadError', error);
    setUploadError(error);
    showError(error);
  }
  const { upload, loading } = useMediaUpload('reel', onUploadError);

  /** While the target was asked for, the member may have removed the video, or the system its file. */
  async function beforePost(media: MediaData) {
    if (picked.current !== media) throw new Error('Missing media...');
    await checkFileAfresh(media);
  }

  // Its timers outlive the screen.
  function onUploadSuccess() {
    close();
    showToast(
      'You added a new reel! It will show when it has been approved.',
      'success',
      undefined,
      5 * SECOND,
    );
    track('added_new_reel');
    setTimeout(() => refetchLive(client, [PAGED_REELS]), PROCESSING_TIME);
    setTimeout(check, SECOND);
  }

  async function handlePublish(description: string) {
    if (!video) return showToast('Please select a video to upload.', 'info');
    setUploadError(undefined);
    if (await upload(video, { description }, beforePost)) onUploadSuccess();
  }

  return { handlePublish, uploading: loading, uploadError };
}
