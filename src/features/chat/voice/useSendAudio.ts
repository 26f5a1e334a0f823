import { useState } from 'react';
import { useTrack } from '@/core/members/useTrack';
import { audioMessage } from '@/core/sounds';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useClipUpload } from '@/features/media/audio/useClipUpload';

/** Sends a recorded clip as a message. Every failure is told in a toast. */
export function useSendAudio() {
  const track = useTrack();
  const uploadClip = useClipUpload('voiceMessage');
  const [attempt, loading] = useOneAtATime();
  /** The last clip, where it has not gone: its dialog may have been closed before that was known. */
  const [unsent, setUnsent] = useState<string>();

  async function send(uri: string, chatId: string) {
    const sent = Boolean(await uploadClip(uri, { chatId }));
    setUnsent(sent ? undefined : uri);
    if (!sent) return false;
    audioMessage();
    track('message_audio_sent');
    return true;
  }

  /** Tells whether the clip has gone. */
  const sendAudio = (uri: string, chat: { _id: string }) => attempt(() => send(uri, chat._id));
  return { sendAudio, loading, unsent };
}
