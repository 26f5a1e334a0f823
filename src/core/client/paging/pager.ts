import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { nameOf } from '@/api/services';
import { afterRefetch } from '@/core/client/refetch';
import { appLogger } from '@/device/log';
import { type HeldPages, holdPages } from './heldPages';
import { type ItemIn, type PageIn, pageIn, pageVariables } from './pages';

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
  const firstVariables = { ...variables, ...pageVariables(query, 1, limit) };
  let state: PagedState<Data> = NOTHING_YET;
  let shown = begin();
  // A pull gives page 1 alone. Another refetch brings all pages that are held: the member may be far down.
  let pulled = false;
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

  function begin(): HeldPages<Data> {
    const pages = holdPages<Data>(client, query, inBatches, () => {
      if (shown === pages) change({ items: pages.items() });
    });
    return pages;
  }

  /** Adds the next page, unless a newer load has begun meanwhile. Gives what went wrong, if anything did. */
  async function extend(pages: HeldPages<Data>) {
    const ownLoad = load;
    const asked = {
      ...variables,
      ...pageVariables(query, pages.next, limit),
      ...further(pages.items(), pages.next),
    };
    const { data, error } = await client
      .query({ query, variables: asked, ...FROM_THE_NETWORK })
      .catch((reason: unknown) => ({ data: undefined, error: reason }));
    if (ownLoad !== load) return 'outdated';
    if (!error) pages.add(data, asked);
    return error;
  }

  const listed = () => ({ items: shown.items(), hasMore: shown.hasMore });

  function fail(error: unknown, tag: string) {
    appLogger.error(`${nameOf(query)} ${tag}`, error);
    settle({ error });
  }

  function onFirstPage({ loading, error, data }: { loading: boolean; error?: unknown; data: unknown }) {
    load += 1;
    firstFailed = Boolean(error);
    if (loading) return change({ loading, loadingMore: false, error: undefined });
    if (error) return fail(error, 'onError');
    afterRefetch.set(first, replace(data));
  }

  /** Without a further page to ask for it does all its work at once. */
  async function replace(data: unknown) {
    const coming = begin();
    coming.add(data, firstVariables);
    while (!pulled && coming.hasMore && coming.count < shown.count) {
      const failure = await extend(coming);
      if (!failure) continue;
      coming.clear();
      if (failure === 'outdated') return;
      firstFailed = true;
      return fail(failure, 'onError');
    }
    pulled = false;
    shown.clear();
    shown = coming;
    settle({ ...listed(), firstPage: pageIn<Data>(data), firstPageAt: new Date() });
  }

  async function askForMore() {
    change({ loadingMore: true, error: undefined });
    const failure = await extend(shown);
    if (failure === 'outdated') return false;
    if (failure) fail(failure, 'fetchMore onError');
    else settle(listed());
    return !failure;
  }

  // `refetchLive` knows a query by its document, so a copy is out of its reach.
  const first = client.watchQuery({
    query: live ? query : { ...query },
    variables: firstVariables,
    ...FROM_THE_NETWORK,
  });
  const answers = first.subscribe(onFirstPage);

  async function reload() {
    pulled = true;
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
      shown.clear();
    },
  };
}
