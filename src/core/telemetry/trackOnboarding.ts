import type { ApolloClient } from '@apollo/client';
import { SET_ONBOARDING_STATUS } from '@/api/auth';
import { currentMe } from '@/core/members/useMe';
import { appLogger } from '@/device/log';
import { track } from './useAmplitude';

export type OnboardingStatus = 'started' | 'skipped' | 'finished';

/** Records an event of the guide, and tells the server its status. Nothing waits for that, or shows its failure. */
export function trackOnboarding(client: ApolloClient, event: string, status?: OnboardingStatus) {
  track(event, {}, currentMe(client)?._id);
  if (!status) return;
  client
    .mutate({ mutation: SET_ONBOARDING_STATUS, variables: { status } })
    .catch((error) => appLogger.debug('Could not send the onboarding status', error));
}
