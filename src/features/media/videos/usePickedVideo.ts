import { useState } from 'react';
import { MAX_UPLOAD_SIZE, MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { usePickVideoCamera, usePickVideoLibrary } from '@/features/media/pickers/usePickers';
import { checkMedia } from '@/features/media/upload/checkMedia';
import { uploadKinds } from '@/features/media/upload/uploadKinds';
import type { TextKey } from '@/model/translate';

/** Tells the member why a video won't do. */
function validatePickedMedia(media: MediaData) {
  if ((media.fileSize ?? 0) > MAX_UPLOAD_SIZE) {
    showToast(`Media file size is too large. Max allowed ${MAX_UPLOAD_SIZE_MB} MB.`, 'error');
    return false;
  }
  const refusal = checkMedia(media, { ...uploadKinds.reel, noun: 'media' });
  if (refusal) showToast(refusal, 'info');
  return !refusal;
}

/** The one video that the member has recorded or chosen. */
export function usePickedVideo() {
  const library = usePickVideoLibrary();
  const camera = usePickVideoCamera();
  const [attempt] = useOneAtATime();
  const [video, setVideo] = useState<MediaData>();
  const [status, setStatus] = useState<TextKey>();
  const pickers = { Library: library.pickVideoLibrary, Record: camera.pickVideoCamera };

  function handlePickVideo(media: MediaData) {
    setStatus(undefined);
    if (validatePickedMedia(media)) setVideo(media);
  }

  const selectVideo = (source: keyof typeof pickers) =>
    void attempt(() => pickers[source](handlePickVideo, setStatus, () => setStatus(undefined)));

  return {
    video,
    status,
    failures: [library.validateError, camera.validateError],
    selectVideo,
    removeVideo: () => setVideo(undefined),
  };
}
