import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { create } from 'zustand';
import { ME } from '@/api/main/me';
import { isRefusal } from '@/core/client/failures';
import { refetchLive } from '@/core/client/refetch';
import { type ActionOptions, runAction } from '@/core/client/useAction';
import { meVariables } from '@/core/members/useMe';
import { onReset } from '@/core/stores/reset';
import { showError } from '@/core/toasts';

// Kept outside the views: a dialog that is closed and opened again must not offer what is being paid for.
export const useUnderWay = create<DocumentNode[]>(() => []);
onReset(() => useUnderWay.setState([], true));

/** Runs `work` unless one for that document is under way. */
export async function alone(document: DocumentNode, work: () => Promise<unknown>) {
  if (useUnderWay.getState().includes(document)) return;
  useUnderWay.setState((others) => [...others, document], true);
  await work().finally(() => useUnderWay.setState((all) => all.filter((other) => other !== document), true));
}

/** `runAction` for what changes the balance. It runs until `ME` has been read again, also after a lost answer. */
export async function runOnBalance<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  document: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  options: Omit<ActionOptions<NoInfer<Data>>, 'awaitRefetch'>,
) {
  const refetch = [ME, ...(options.refetch ?? [])];
  // Only live queries are refetched, and the view that reads the balance may close before the answer.
  const balance = client.watchQuery({ query: ME, variables: meVariables }).subscribe({});
  const failures: unknown[] = [];
  function onError(error: unknown) {
    failures.push(error);
    (options.onError ?? showError)(error);
  }

  await runAction(client, document, variables, { ...options, refetch, awaitRefetch: true, onError });
  // Without the server's no, it may have been done.
  if (!failures.every(isRefusal)) await refetchLive(client, refetch);
  balance.unsubscribe();
}
