import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsMounted } from '@/core/useIsMounted';

type PollOptions<Data, Variables> = {
  /** Taken afresh for each question: from the last drawing, or by a function from that very moment. */
  variables: Variables | (() => Variables);
  /** Milliseconds before the first question, and from an answer to the next; `null` rests. */
  every: number | null;
  /** No wait before the first question, also after a rest. */
  atOnce?: boolean;
  /** `false` keeps the answers out of the cache, where each new set of variables would leave one behind. */
  cached?: boolean;
  /** The most questions in the owner's life, failed ones included. */
  times?: number;
  /** Whether this answer is the last. */
  until?: (data: Data) => boolean;
  /** Runs for each answer, the last included, as long as the owner is there. */
  then?: (data: Data) => void;
};

/** Asks the server again and again. The client logs a failure. */
export function usePoll<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: PollOptions<NoInfer<Data>, NoInfer<Variables>>,
) {
  const { variables, every, atOnce = false, cached = true, times = Infinity, until, then } = options;
  const fetchPolicy = cached ? 'network-only' : 'no-cache';
  const client = useApolloClient();
  const isMounted = useIsMounted();
  const asked = useRef(0);

  const ask = useEffectEvent(() =>
    client
      .query<Data, OperationVariables>({
        query,
        variables: variables instanceof Function ? variables() : variables,
        fetchPolicy,
      })
      .then(
        ({ data }) => data,
        () => undefined,
      ),
  );
  // Also while resting: the answer itself, through the cache, may be what has put the poll to rest.
  const isLast = useEffectEvent((data: Data) => {
    if (isMounted()) then?.(data);
    return until?.(data);
  });

  useEffect(() => {
    if (every === null) return;
    let timer: ReturnType<typeof setTimeout>;
    let stopped = false;

    const askAfter = (delay: number) => {
      if (stopped || asked.current >= times) return;
      timer = setTimeout(async () => {
        asked.current += 1;
        const data = await ask();
        if (!data || !isLast(data)) askAfter(every);
      }, delay);
    };
    askAfter(atOnce ? 0 : every);
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }, [every, atOnce, times]);
}
