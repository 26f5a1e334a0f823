import type { ErrorLike, ObservableQuery, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Options = {
  /** Nothing is asked while this holds. */
  skip?: boolean;
  /** `false` keeps the answers out of the cache, for an owner that merges them into it. */
  cached?: boolean;
  /** These two are for an owner that must follow the requests also while it is not drawn. */
  onAsk?: () => void;
  onError?: (error: ErrorLike) => void;
};

/**
 * Asks the server and runs `then` once for each answer of the network, refetches by others included.
 * A mere change of cached data, which any screen can cause, doesn't run it.
 */
export function useAnswer<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  then: (data: NoInfer<Data>) => void,
  { skip = false, cached = true, onAsk, onError }: Options = {},
) {
  const client = useApolloClient();
  const answered = useEffectEvent(then);
  const asked = useEffectEvent(() => onAsk?.());
  const refused = useEffectEvent((reason: ErrorLike) => onError?.(reason));
  const question = JSON.stringify(variables);
  const live = useRef<ObservableQuery<Data>>(null);
  const [error, setError] = useState<ErrorLike>();

  useEffect(() => {
    if (skip) return;
    let asking = true;
    asked();
    live.current = client.watchQuery<Data>({
      query,
      variables: JSON.parse(question),
      fetchPolicy: cached ? 'network-only' : 'no-cache',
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
  }, [client, query, question, skip, cached]);

  return { error, refetch: () => live.current?.refetch() };
}
