import type { ApolloCache, DocumentNode, OperationVariables } from '@apollo/client';
import { itemQueryOf } from './pages';

const idOf = (cache: ApolloCache, record: object) => cache.identify({ ...record });

/**
 * The items of one list, each once and in the order they came. The list holds the order and the cache the
 * records: the cache's own pages would not do, since another screen may ask for the same page anew.
 */
export function holdItems<Item extends object>(cache: ApolloCache, query: DocumentNode, changed: () => void) {
  const held = new Map<string | Item, Item | undefined>();
  const watches: (() => void)[] = [];

  function follow(id: string, variables: OperationVariables) {
    let followed = false;
    const stop = cache.watch<Item>({
      id,
      query: itemQueryOf(query),
      variables,
      // Nothing is shown before the server has confirmed it, and to look out for that makes each reading longer.
      optimistic: false,
      returnPartialData: true,
      immediate: true,
      callback({ complete, result }) {
        // A record that has only lost a field stays as it was last seen; an evicted one leaves.
        if (complete) held.set(id, result);
        else if (!result) held.set(id, undefined);
        if (followed) changed();
      },
    });
    followed = true;
    watches.push(stop);
  }

  return {
    all: () => [...held.values()].filter((item) => item !== undefined),

    add(items: Item[], variables: OperationVariables) {
      for (const item of items) {
        const id = idOf(cache, item);
        if (held.has(id ?? item)) continue;
        held.set(id ?? item, item);
        if (id) follow(id, variables);
      }
    },

    clear() {
      for (const stop of watches.splice(0)) stop();
      held.clear();
    },
  };
}
