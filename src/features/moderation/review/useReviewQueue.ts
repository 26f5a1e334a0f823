import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { runAction } from '@/core/client/useAction';
import { useOneAtATime } from '@/core/useOneAtATime';

export type Queue<Data, Item> = {
  query: TypedDocumentNode<Data, Record<string, never>>;
  itemsOf: (data: Data) => Item[] | null;
  keyOf: (item: Item) => string;
  /** What the log calls a failed decision. */
  logAs: string;
};

/** Sends the decision on one item. */
export type Decide = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
) => Promise<unknown>;

/** A queue's last answer, less the items that were decided since. */
export function useReviewQueue<Data, Item>({ query, itemsOf, keyOf, logAs }: Queue<Data, Item>) {
  const client = useApolloClient();
  const { data, previousData, loading, error, refetch } = useQuery(query, { fetchPolicy: 'network-only' });
  const [decided, setDecided] = useState<string[]>([]);
  const [attempt] = useOneAtATime();

  const answer = data ?? previousData;
  const items = ((answer && itemsOf(answer)) ?? []).filter((item) => !decided.includes(keyOf(item)));

  async function reload() {
    // What is decided while the request runs may still stand in its answer.
    const decidedBefore = decided;
    await refetch();
    setDecided((keys) => keys.filter((key) => !decidedBefore.includes(key)));
  }

  const decideOn =
    (item: Item): Decide =>
    (mutation, variables) => {
      const key = keyOf(item);
      const onSuccess = () => setDecided((keys) => [...keys, key]);
      return attempt(() => runAction(client, mutation, variables, { logAs, onSuccess }), key);
    };

  const list = { items, reload, loading: loading && !answer, error: items.length === 0 ? error : undefined };
  return { list, decideOn };
}
