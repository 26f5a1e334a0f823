import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { holdItems } from './heldItems';
import { type ItemIn, itemsOf, pageIn } from './pages';

export type HeldPages<Data> = ReturnType<typeof holdPages<Data>>;

/** What one load of a list has brought, page by page. Without a paging block a batch goes on while it brings news. */
export function holdPages<Data>(
  client: ApolloClient,
  query: DocumentNode,
  inBatches: boolean,
  changed: () => void,
) {
  const held = holdItems<ItemIn<Data>>(client.cache, query, changed);
  const pages = {
    count: 0,
    next: 1,
    hasMore: false,
    items: held.all,
    clear: held.clear,
    add(data: unknown, asked: OperationVariables) {
      const page = pageIn<Data>(data);
      const before = held.all().length;
      // Through the client, all else that shows these records would be read again before the page can be drawn.
      client.cache.writeQuery({ query, variables: asked, data });
      held.add(itemsOf(page), asked);
      pages.count += 1;
      pages.next = page?.paging?.nextPage ?? pages.next + 1;
      pages.hasMore = page?.paging?.hasNextPage ?? (inBatches && held.all().length > before);
    },
  };
  return pages;
}
