import { NoAnswer } from '@/core/client/failures';
import { useMe } from '@/core/members/useMe';
import { audioMessage } from '@/core/sounds';
import { track } from '@/core/telemetry/useAmplitude';
import { showError, showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { getFileInfo } from '@/device/data/files';
import { toMediaData } from '@/features/media/mediaData';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';

// Whatever the recorder has named it: Android's clips end in ".m4a", and a browser's have no name.
const FILE_NAME = 'file-audio.mp4';

function tell(failure: unknown) {
  if (typeof failure === 'string') showToast(failure, 'error');
  else if (failure instanceof NoAnswer) showToast('Failed to upload file', 'error');
  else showError(failure);
}

/** Sends a recorded clip as a message. Every failure is told in a toast. */
export function useSendAudio() {
  const me = useMe();
  const { upload } = useMediaUpload('voiceMessage', tell);
  const [attempt, loading] = useOneAtATime();

  async function send(uri: string, chatId: string) {
    const { size } = await getFileInfo(uri);
    const clip = toMediaData({ uri, fileName: FILE_NAME, fileSize: size, mediaType: 'video' });
    if (!(await upload(clip, { chatId }))) return;
    audioMessage();
    track('message_audio_sent', {}, me?._id);
  }

  const sendAudio = (uri: string, chat: { _id: string }) =>
    void attempt(() => send(uri, chat._id).catch(tell));
  return { sendAudio, loading };
}
