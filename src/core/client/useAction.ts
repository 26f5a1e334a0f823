import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { showError, showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { refetchLive } from './refetch';

type ActionOptions<Data> = {
  /** The text of the success toast. */
  success?: string;
  /** What follows a success (sound, event, the next screen). The action runs until it has ended. */
  onSuccess?: (data: Data) => unknown;
  /** Documents whose live queries show what has changed. */
  refetch?: DocumentNode[];
  /** Replaces the error toast with the server's message. */
  onError?: (error: unknown) => void;
};

/** One change on the server. Gives the answer, or nothing when it failed and the member has been told. */
export async function runAction<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  { success, onSuccess, refetch = [], onError = showError }: ActionOptions<NoInfer<Data>> = {},
) {
  try {
    const { data } = await client.mutate<Data, OperationVariables>({ mutation, variables });
    if (!data) throw new Error();
    if (success) showToast(success, 'success');
    void refetchLive(client, refetch);
    await onSuccess?.(data);
    return data;
  } catch (error) {
    onError(error);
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
