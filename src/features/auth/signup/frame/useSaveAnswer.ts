import { UPDATE_PROFILE } from '@/api/main/me';
import type { ProfileInput } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { type StepRoute, useSignupStep } from './useSignupStep';

/** Gives `save(profile, event)`, which writes a step's answer and then opens `next`, and whether it runs. */
export function useSaveAnswer(userId: string, next: StepRoute) {
  const { goTo } = useSignupStep(userId);
  const [updateProfile, saving] = useAction(UPDATE_PROFILE, { logAs: 'updateProfile error' });

  async function save(profile: ProfileInput, event: string) {
    if (await updateProfile({ profile })) goTo(next, event);
  }
  return [save, saving] as const;
}
