import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { NOTHING_YET, type PagedState, type Pager, startPager } from './paging/pager';
import type { ItemIn } from './paging/pages';

type Options<Data, Variables> = {
  /** Items a page. */
  limit?: number;
  /** `false` keeps `refetchLive` away, so that a player keeps its place. */
  live?: boolean;
  /** Asks nothing and holds nothing. */
  skip?: boolean;
  /** Variables in which further pages differ. With it, an answer that has no paging block is a batch. */
  further?: (held: ItemIn<Data>[], page: number) => Partial<Variables>;
};

export type PagedList<Data> = PagedState<Data> & {
  /** Asks for the next page if there is one and nothing runs or has failed. Gives whether it came. */
  loadMore: () => Promise<boolean>;
  /** Page 1 replaces all that is held, as after a pull; `refetchLive` keeps as many pages. If it fails the items stay, and whoever awaits this gets the error. */
  reload: () => Promise<void>;
  /** Asks again for the page that has failed. */
  retry: () => void;
};

type Shown<Data> = { query: DocumentNode; question: string; state: PagedState<Data> };

/**
 * A list that comes in pages, ready to be spread into `List`. Its items follow the cache: to take a deleted
 * record out of every list, evict it. Another document or other variables start it afresh.
 */
export function usePagedList<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Omit<Variables, 'page' | 'limit' | 'paging'>>,
  { limit = 20, live = true, skip = false, further }: Options<NoInfer<Data>, NoInfer<Variables>> = {},
): PagedList<Data> {
  const client = useApolloClient();
  const pager = useRef<Pager>(null);
  const [shown, setShown] = useState<Shown<Data>>();
  const question = JSON.stringify(variables);
  const inBatches = further !== undefined;
  const furtherNow = useEffectEvent((held: ItemIn<Data>[], page: number) => further?.(held, page));

  useEffect(() => {
    if (skip) return;
    const started = startPager<Data>(
      client,
      { query, variables: JSON.parse(question), limit, live, inBatches, further: furtherNow },
      (state) => setShown({ query, question, state }),
    );
    pager.current = started;
    return () => {
      pager.current = null;
      started.stop();
      setShown(undefined);
    };
  }, [client, query, question, limit, live, inBatches, skip]);

  function reload() {
    const reloading = pager.current?.reload() ?? Promise.resolve();
    // The failure is logged and stands in `error`: nobody has to await it.
    reloading.catch(() => undefined);
    return reloading;
  }
  const loadMore = async () => pager.current?.loadMore() ?? false;
  const retry = () => pager.current?.retry();

  const isCurrent = !skip && shown?.query === query && shown.question === question;
  return { ...(isCurrent ? shown.state : { ...NOTHING_YET, loading: !skip }), loadMore, reload, retry };
}
