import type { ApolloClient, StoreObject } from '@apollo/client';

/** Changes some fields of a cached record, in every view that shows it. Its other fields stay as the cache has them. */
export function changeRecord<Held extends StoreObject>(
  { cache }: ApolloClient,
  record: Held,
  values: Partial<NoInfer<Held>>,
) {
  const fields = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, () => value]));
  cache.modify({ id: cache.identify(record), fields });
}
