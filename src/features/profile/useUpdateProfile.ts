import type { ApolloClient, DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { ME_PROFILE, UPDATE_PROFILE } from '@/api/main/me';
import type { MeProfile, ProfileInput } from '@/api/types';
import { createQueue } from '@/core/client/createQueue';
import { outlastRequests, SessionEnded } from '@/core/client/sessionLink';
import { runAction } from '@/core/client/useAction';
import { showError } from '@/core/toasts';
import { appLogger } from '@/device/log';
import type { TextKey } from '@/model/translate';

/**
 * Only what changes. A list is sent whole, so it is made from the profile as the writes before have left it;
 * where that leaves nothing to change, nothing is sent.
 */
type Change = ProfileInput | ((profile: MeProfile) => ProfileInput | undefined);

type Options = {
  success?: TextKey;
  onSuccess?: () => void;
  /** Replaces the error toast with the server's message. */
  onError?: (error: unknown) => void;
  /** What shows the change besides the profile itself. */
  refetch?: DocumentNode[];
};

/** Tells whether the server has stored the change. */
export type UpdateProfile = (change: Change, options?: Options) => Promise<boolean>;

const queue = createQueue();

async function fetchProfile(client: ApolloClient) {
  // A request under way would be shared, and its answer may be older than the last write.
  if (!(await outlastRequests(ME_PROFILE))) throw new SessionEnded();
  const { data } = await client.query({ query: ME_PROFILE, fetchPolicy: 'network-only' });
  if (!data) throw new Error();
  return data.meProfile;
}

async function write(client: ApolloClient, change: Change, options?: Options) {
  const profile = typeof change === 'function' ? change(await fetchProfile(client)) : change;
  if (!profile) return false;
  const logAs = 'performUpdate onError';
  if (!(await runAction(client, UPDATE_PROFILE, { profile }, { logAs, ...options }))) return false;
  await fetchProfile(client).catch((error) => appLogger.debug('The changed profile was not fetched', error));
  return true;
}

async function writeInTurn(client: ApolloClient, change: Change, options?: Options) {
  try {
    return (await queue(() => write(client, change, options))) ?? false;
  } catch (error) {
    (options?.onError ?? showError)(error);
    return false;
  }
}

/**
 * Gives `updateProfile(change, options)`, and whether one of the caller's changes is on its way.
 * Changes go out one after another; a failure is told to the member.
 */
export function useUpdateProfile() {
  const client = useApolloClient();
  const [unfinished, setUnfinished] = useState(0);

  const updateProfile: UpdateProfile = (change, options) => {
    setUnfinished((count) => count + 1);
    return writeInTurn(client, change, options).finally(() => setUnfinished((count) => count - 1));
  };
  return [updateProfile, unfinished > 0] as const;
}
