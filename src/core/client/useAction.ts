import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { showError, showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import type { TextKey } from '@/model/translate';
import { refetchLive } from './refetch';
import { SessionEnded, watchSession } from './sessionLink';

export type ActionOptions<Data> = {
  /** The text of the success toast. */
  success?: TextKey;
  /** What follows a success (sound, event, the next screen). The action runs until it has ended. */
  onSuccess?: (data: Data) => unknown;
  /** Documents whose live queries show what has changed. They are asked again after a failure too. */
  refetch?: DocumentNode[];
  /** The same, but only after a failure: where `onSuccess` itself writes into the cache what has changed. */
  recheck?: DocumentNode[];
  /** The action runs until those have been answered too, so that nothing is pressed again beside old data. */
  awaitRefetch?: boolean;
  /** An answer got lost, and the change is sent again: it may have been made already. */
  onLostAnswer?: () => void;
  /** What the log calls a failure. */
  logAs?: string;
  /** Replaces the error toast with the server's message. The action runs until it has ended. */
  onError?: (error: unknown) => unknown;
};

/** One change on the server. Gives the answer, or nothing when it failed and the member has been told. */
export async function runAction<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  {
    success,
    onSuccess,
    refetch = [],
    recheck = [],
    awaitRefetch,
    onLostAnswer,
    logAs,
    onError = showError,
  }: ActionOptions<NoInfer<Data>> = {},
) {
  const sessionLasts = watchSession();
  try {
    const { data } = await client.mutate<Data, OperationVariables>({
      mutation,
      variables,
      context: { onLostAnswer },
    });
    if (!data) throw new Error();
    if (success) showToast(success, 'success');
    const refetched = refetchLive(client, refetch);
    await onSuccess?.(data);
    if (awaitRefetch) await refetched;
    return data;
  } catch (error) {
    // Another sign-in has cut it short, and its member has nothing to do with it.
    if (error instanceof SessionEnded) return undefined;
    if (logAs) appLogger.error(logAs, error);
    await onError(error);
    // Asked without a token, the server would end the next sign-in too.
    if (!sessionLasts()) return undefined;
    // It may have been done all the same: only the answer was lost, or a refusal came because of a try before.
    const refetched = refetchLive(client, [...refetch, ...recheck]);
    if (awaitRefetch) await refetched;
    return undefined;
  }
}

/** `runAction` behind a button: a second press while it runs is ignored. */
export function useAction<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options?: ActionOptions<NoInfer<Data>>,
) {
  const client = useApolloClient();
  const [attempt, running] = useOneAtATime();
  const run = (variables: Variables) => attempt(() => runAction(client, mutation, variables, options));
  return [run, running] as const;
}
