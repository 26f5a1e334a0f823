import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { AI_PROFILE_DESCRIPTION } from '@/api/ai';
import type { Ai_Mode } from '@/api/enums';
import { ME } from '@/api/main/me';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { showError, UNDEFINED_ERROR } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { useUpdateProfile } from '@/features/profile/useUpdateProfile';
import { emojisToColons } from '@/model/text/emoji';

/** Has the AI write a description. A failure leaves the last one as it is. */
export function useGeneratedDescription() {
  const client = useApolloClient();
  const track = useTrack();
  const [attempt, generating] = useOneAtATime();
  const [description, setDescription] = useState('');
  const [generateError, setGenerateError] = useState<unknown>();

  async function generate(mode: Ai_Mode) {
    setGenerateError(undefined);
    const question = { query: AI_PROFILE_DESCRIPTION, variables: { mode } };
    const { data } = await client.query({ ...question, fetchPolicy: 'no-cache' });
    if (typeof data?.aiProfileDescription !== 'string') throw new Error(UNDEFINED_ERROR);
    setDescription(data.aiProfileDescription.trim());
    track('ai_coach_description_generated');
  }

  function fail(error: unknown) {
    appLogger.error('Error generating description', error);
    setGenerateError(error);
  }

  const handleGenerate = (mode: Ai_Mode) => attempt(() => generate(mode).catch(fail));
  return { description, generating, generateError, handleGenerate };
}

/** Stores a description, and then leaves the caller's screen. */
export function useSaveDescription() {
  const close = useClose();
  const track = useTrack();
  const [updateProfile] = useUpdateProfile();
  const [attempt, saving] = useOneAtATime();
  const [saveError, setSaveError] = useState<unknown>();

  function onSuccess() {
    track('ai_coach_description_profile_update');
    close();
  }

  function onError(error: unknown) {
    showError(error);
    setSaveError(error);
  }

  function save(description: string) {
    setSaveError(undefined);
    const describeYourself = emojisToColons(description);
    return updateProfile({ describeYourself }, { refetch: [ME], onSuccess, onError });
  }

  const setAsProfileDescription = (description: string) => attempt(() => save(description));
  return { saving, saveError, setAsProfileDescription };
}
