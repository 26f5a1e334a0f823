import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { nameOf } from '@/api/services';
import { appLogger } from '@/device/log';
import { holdItems } from './heldItems';
import { type ItemIn, itemsOf, type PageIn, pageIn, pageVariables } from './pages';

export type PagedState<Data> = {
  items: ItemIn<Data>[];
  /** Page 1 is on its way, for the first time or again. */
  loading: boolean;
  loadingMore: boolean;
  hasMore: boolean;
  /** Of the last request. No further page is asked for while it stands. */
  error?: unknown;
  /** The latest page 1 as it came, with whatever stands beside its items. */
  firstPage?: PageIn<Data>;
  firstPageAt?: Date;
  /** When any page last came or failed. */
  answeredAt?: Date;
};

export const NOTHING_YET = { items: [], loading: true, loadingMore: false, hasMore: false };

type Source<Data> = {
  query: DocumentNode;
  variables: OperationVariables;
  limit: number;
  live: boolean;
  further: (held: ItemIn<Data>[], page: number) => OperationVariables | undefined;
  /** Whether a list without a paging block goes on, for as long as its answers bring something new. */
  inBatches: boolean;
};

// The pager itself writes the answers that it keeps. None may be shared with an older request under way.
const FROM_THE_NETWORK = { fetchPolicy: 'no-cache', context: { queryDeduplication: false } } as const;

export type Pager = ReturnType<typeof startPager>;

/** Asks for page 1 at once, and shows each new state of the list until it is stopped. */
export function startPager<Data>(
  client: ApolloClient,
  { query, variables, limit, live, further, inBatches }: Source<Data>,
  show: (state: PagedState<Data>) => void,
) {
  const held = holdItems<ItemIn<Data>>(client.cache, query, () => change({ items: held.all() }));
  const firstVariables = { ...variables, ...pageVariables(query, 1, limit) };
  let state: PagedState<Data> = NOTHING_YET;
  let nextPage = 1;
  // Counts the loads of page 1. A further page belongs to the one under which it was asked for.
  let load = 0;
  let firstFailed = false;
  let stopped = false;

  function change(news: Partial<PagedState<Data>>) {
    state = { ...state, ...news };
    show(state);
  }

  function settle(news: Partial<PagedState<Data>>) {
    change({ ...news, loading: false, loadingMore: false, answeredAt: new Date() });
  }

  function keep(data: unknown, asked: OperationVariables) {
    const page = pageIn<Data>(data);
    const before = held.all().length;
    client.writeQuery({ query, variables: asked, data });
    held.add(itemsOf(page), asked);
    const items = held.all();
    nextPage = page?.paging?.nextPage ?? nextPage + 1;
    return { items, hasMore: page?.paging?.hasNextPage ?? (inBatches && items.length > before) };
  }

  function fail(error: unknown, tag: string) {
    appLogger.error(`${nameOf(query)} ${tag}`, error);
    settle({ error });
  }

  function onFirstPage({ loading, error, data }: { loading: boolean; error?: unknown; data: unknown }) {
    load += 1;
    firstFailed = Boolean(error);
    if (loading) return change({ loading, loadingMore: false, error: undefined });
    if (error) return fail(error, 'onError');
    held.clear();
    nextPage = 1;
    settle({ ...keep(data, firstVariables), firstPage: pageIn<Data>(data), firstPageAt: new Date() });
  }

  async function askForMore() {
    const ownLoad = load;
    const asked = {
      ...variables,
      ...pageVariables(query, nextPage, limit),
      ...further(state.items, nextPage),
    };
    change({ loadingMore: true, error: undefined });
    const { data, error } = await client
      .query({ query, variables: asked, ...FROM_THE_NETWORK })
      .catch((error: unknown) => ({ data: undefined, error }));
    if (ownLoad !== load) return false;
    if (error) fail(error, 'fetchMore onError');
    else settle(keep(data, asked));
    return !error;
  }

  // `refetchLive` knows a query by its document, so a copy is out of its reach.
  const first = client.watchQuery({
    query: live ? query : { ...query },
    variables: firstVariables,
    ...FROM_THE_NETWORK,
  });
  const answers = first.subscribe(onFirstPage);

  async function reload() {
    await first.refetch().catch((error: unknown) => {
      if (!stopped) throw error;
    });
  }

  return {
    reload,
    loadMore: async () =>
      state.hasMore && !state.loading && !state.loadingMore && !state.error && askForMore(),
    retry() {
      if (state.error) void (firstFailed ? first.refetch() : askForMore());
    },
    stop() {
      stopped = true;
      load += 1;
      answers.unsubscribe();
      held.clear();
    },
  };
}
