import { useTrack } from '@/core/members/useTrack';
import { audioMessage } from '@/core/sounds';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useClipUpload } from '@/features/media/audio/useClipUpload';

/** Sends a recorded clip as a message. Every failure is told in a toast. */
export function useSendAudio() {
  const track = useTrack();
  const uploadClip = useClipUpload('voiceMessage');
  const [attempt, loading] = useOneAtATime();

  async function send(uri: string, chatId: string) {
    if (!(await uploadClip(uri, { chatId }))) return false;
    audioMessage();
    track('message_audio_sent');
    return true;
  }

  /** Tells whether the clip has gone. */
  const sendAudio = (uri: string, chat: { _id: string }) => attempt(() => send(uri, chat._id));
  return { sendAudio, loading };
}
