import type { ErrorLike, ObservableQuery, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Asks the server and runs `then` once for each answer of the network, refetches by others included.
 * A mere change of cached data, which any screen can cause, doesn't run it.
 */
export function useAnswer<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  then: (data: NoInfer<Data>) => void,
) {
  const client = useApolloClient();
  const answered = useEffectEvent(then);
  const question = JSON.stringify(variables);
  const live = useRef<ObservableQuery<Data>>(null);
  const [error, setError] = useState<ErrorLike>();

  useEffect(() => {
    let asking = true;
    live.current = client.watchQuery<Data>({
      query,
      variables: JSON.parse(question),
      fetchPolicy: 'network-only',
    });
    const answers = live.current.subscribe((result) => {
      const arrived = asking && !result.loading && !result.error;
      asking = result.loading;
      setError(result.error);
      if (arrived && result.dataState === 'complete') answered(result.data);
    });
    return () => answers.unsubscribe();
  }, [client, query, question]);

  return { error, refetch: () => live.current?.refetch() };
}
