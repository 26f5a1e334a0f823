import type { ErrorLike, ObservableQuery, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** For an owner that must follow the requests also while it is not drawn. */
type Listeners = { onAsk?: () => void; onError?: (error: ErrorLike) => void };

/**
 * Asks the server and runs `then` once for each answer of the network, refetches by others included.
 * A mere change of cached data, which any screen can cause, doesn't run it.
 */
export function useAnswer<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  then: (data: NoInfer<Data>) => void,
  listeners?: Listeners,
) {
  const client = useApolloClient();
  const answered = useEffectEvent(then);
  const asked = useEffectEvent(() => listeners?.onAsk?.());
  const refused = useEffectEvent((reason: ErrorLike) => listeners?.onError?.(reason));
  const question = JSON.stringify(variables);
  const live = useRef<ObservableQuery<Data>>(null);
  const [error, setError] = useState<ErrorLike>();

  useEffect(() => {
    let asking = true;
    asked();
    live.current = client.watchQuery<Data>({
      query,
      variables: JSON.parse(question),
      fetchPolicy: 'network-only',
    });
    const answers = live.current.subscribe((result) => {
      const ended = asking && !result.loading;
      if (result.loading && !asking) asked();
      asking = result.loading;
      setError(result.error);
      if (!ended) return;
      if (result.error) refused(result.error);
      else if (result.dataState === 'complete') answered(result.data);
    });
    return () => answers.unsubscribe();
  }, [client, query, question]);

  return { error, refetch: () => live.current?.refetch() };
}
