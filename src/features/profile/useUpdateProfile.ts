import type { ApolloClient, DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { ME_PROFILE, UPDATE_PROFILE } from '@/api/main/me';
import type { MeProfile, ProfileInput } from '@/api/types';
import { outlastRequests, SessionEnded } from '@/core/client/sessionLink';
import { runAction } from '@/core/client/useAction';
import { showError } from '@/core/toasts';
import { appLogger } from '@/device/log';

/** Only what changes. A list is sent whole, so it is made from the profile as the writes before have left it. */
type Change = ProfileInput | ((profile: MeProfile) => ProfileInput);

type Options = {
  success?: string;
  onSuccess?: () => void;
  /** What shows the change besides the profile itself. */
  refetch?: DocumentNode[];
};

let lastWrite: Promise<unknown> = Promise.resolve();

async function fetchProfile(client: ApolloClient) {
  // A request under way would be shared, and its answer may be older than the last write.
  if (!(await outlastRequests(ME_PROFILE))) throw new SessionEnded();
  const { data } = await client.query({ query: ME_PROFILE, fetchPolicy: 'network-only' });
  if (!data) throw new Error();
  return data.meProfile;
}

async function write(client: ApolloClient, change: Change, options?: Options) {
  const profile = typeof change === 'function' ? change(await fetchProfile(client)) : change;
  if (!(await runAction(client, UPDATE_PROFILE, { profile }, options))) return;
  await fetchProfile(client).catch((error) => appLogger.warn('The changed profile was not fetched', error));
}

/** Gives `updateProfile(change, options)`. Changes go out one after another; a failure is told to the member. */
export function useUpdateProfile() {
  const client = useApolloClient();
  return (change: Change, options?: Options) => inTurn(() => write(client, change, options));
}

function inTurn(work: () => Promise<void>) {
  const done = lastWrite.then(work).catch(showError);
  lastWrite = done;
  return done;
}
