import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { runAction } from '@/core/client/useAction';
import { useAuthStore } from '@/core/stores/useAuthStore';

/** Tells the server what the member is doing: viewing, typing, leaving. The client logs a failure. */
export async function signal<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) {
  // A sign-out closes the chat too, and then there is nobody to speak for.
  if (useAuthStore.getState().authenticated) await runAction(client, mutation, variables, { onError() {} });
}
