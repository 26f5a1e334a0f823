import { useReport } from '@/core/members/useReport';
import { audioMessage } from '@/core/sounds';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useClipUpload } from '@/features/media/audio/useClipUpload';

/** Sends a recorded clip as a message. Every failure is told in a toast. */
export function useSendAudio() {
  const report = useReport();
  const uploadClip = useClipUpload('voiceMessage');
  const [attempt, loading] = useOneAtATime();

  async function send(uri: string, chatId: string) {
    if (!(await uploadClip(uri, { chatId }))) return;
    audioMessage();
    report('message_audio_sent');
  }

  const sendAudio = (uri: string, chat: { _id: string }) => void attempt(() => send(uri, chat._id));
  return { sendAudio, loading };
}
