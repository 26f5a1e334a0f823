import { useMe } from '@/core/members/useMe';
import { audioMessage } from '@/core/sounds';
import { track } from '@/core/telemetry/useAmplitude';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useClipUpload } from '@/features/media/audio/useClipUpload';

/** Sends a recorded clip as a message. Every failure is told in a toast. */
export function useSendAudio() {
  const me = useMe();
  const uploadClip = useClipUpload('voiceMessage');
  const [attempt, loading] = useOneAtATime();

  async function send(uri: string, chatId: string) {
    if (!(await uploadClip(uri, { chatId }))) return;
    audioMessage();
    track('message_audio_sent', {}, me?._id);
  }

  const sendAudio = (uri: string, chat: { _id: string }) => void attempt(() => send(uri, chat._id));
  return { sendAudio, loading };
}
