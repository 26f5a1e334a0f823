import { useApolloClient } from '@apollo/client/react';
import { ME_VOICE_PROMPTS } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { useTrack } from '@/core/members/useTrack';
import { audioSuccess } from '@/core/sounds';
import { wait } from '@/core/timers';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useClipUpload } from '@/features/media/audio/useClipUpload';

/** What the server needs to process a recording. */
const PROCESSING_TIME = 3000;

/** `promptText` is the question in English, so that every member can read it in their own language. */
export function useUploadVoicePrompt() {
  const client = useApolloClient();
  const track = useTrack();
  const uploadClip = useClipUpload('voicePrompt');
  const [attempt, loading] = useOneAtATime();

  const upload = (fileUri: string, promptText: string, callback?: () => void) =>
    attempt(async () => {
      if (!(await uploadClip(fileUri, { promptText }))) return;
      await wait(PROCESSING_TIME);
      audioSuccess();
      track('voice_prompt_uploaded');
      void refetchLive(client, [ME_VOICE_PROMPTS]);
      callback?.();
    });

  return { upload, loading };
}
