import { NoAnswer } from '@/core/client/failures';
import { showError, showToast } from '@/core/toasts';
import { getFileInfo } from '@/device/data/files';
import { toMediaData } from '@/features/media/mediaData';
import type { UploadDetails } from '@/features/media/upload/uploadKinds';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';

// Whatever the recorder has named it: Android's clips end in ".m4a", and a browser's have no name.
const FILE_NAME = 'file-audio.mp4';

function tell(failure: unknown) {
  if (typeof failure === 'string') showToast(failure, 'error');
  else if (failure instanceof NoAnswer) showToast('Failed to upload file', 'error');
  else showError(failure);
}

/** Gives `uploadClip(uri, details)`: the stored clip's id, or nothing when a toast has told why not. */
export function useClipUpload<Kind extends 'voiceMessage' | 'voicePrompt'>(kind: Kind) {
  const { upload } = useMediaUpload(kind, tell);

  async function send(uri: string, details: UploadDetails[Kind]) {
    const { size } = await getFileInfo(uri);
    return upload(toMediaData({ uri, fileName: FILE_NAME, fileSize: size, mediaType: 'video' }), details);
  }

  return (uri: string, details: UploadDetails[Kind]) => send(uri, details).catch(tell);
}
