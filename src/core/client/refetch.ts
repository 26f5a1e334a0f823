import type { ApolloClient, DocumentNode } from '@apollo/client';

/** Asks again for every live query of these documents, whatever its variables. The client logs a failure. */
export async function refetchLive(client: ApolloClient, documents: DocumentNode[]) {
  const live = [...client.getObservableQueries('active')].filter(({ options }) =>
    documents.includes(options.query),
  );
  await Promise.allSettled(live.map((query) => query.refetch()));
}
