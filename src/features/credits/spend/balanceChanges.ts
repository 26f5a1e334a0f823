import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { create } from 'zustand';
import { ME } from '@/api/main/me';
import { untilAnswered } from '@/core/client/untilAnswered';
import { type ActionOptions, runAction } from '@/core/client/useAction';
import { meVariables } from '@/core/members/useMe';
import { onReset } from '@/core/stores/reset';

// Kept outside the views: a dialog that is closed and opened again must not offer what is being paid for.
export const useUnderWay = create<DocumentNode[]>(() => []);
onReset(() => useUnderWay.setState([], true));

/** Runs `work` unless one for that document is under way. */
export async function alone(document: DocumentNode, work: () => Promise<unknown>) {
  if (useUnderWay.getState().includes(document)) return;
  useUnderWay.setState((others) => [...others, document], true);
  await work().finally(() => useUnderWay.setState((all) => all.filter((other) => other !== document), true));
}

/** `runAction` for what changes the balance. It runs until `ME` has been read again, also after a failure. */
export async function runOnBalance<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  document: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  options: Omit<ActionOptions<NoInfer<Data>>, 'awaitRefetch'>,
) {
  const refetch = [ME, ...(options.refetch ?? [])];
  // Only live queries are refetched, and the view that reads the balance may close before the answer.
  const balance = client.watchQuery({ query: ME, variables: meVariables });
  const watching = balance.subscribe({});
  await runAction(client, document, variables, { ...options, refetch, awaitRefetch: true });
  // Beside an old balance, nobody could judge the next purchase.
  if (balance.getCurrentResult().error) await untilAnswered(() => balance.refetch());
  watching.unsubscribe();
}
