import type { ApolloClient, DocumentNode, ObservableQuery } from '@apollo/client';
import { outlastRequests } from './sessionLink';

/** What the owner of a query still does with its latest answer. */
export const afterRefetch = new WeakMap<object, Promise<void>>();

async function refetchWhole(query: ObservableQuery) {
  await query.refetch();
  await afterRefetch.get(query);
}

async function refetchDocument(client: ApolloClient, document: DocumentNode) {
  // The client would merge the refetch with a request under way, whose answer may be older than the change.
  if (!(await outlastRequests(document))) return;
  const live = [...client.getObservableQueries('active')].filter(({ options }) => options.query === document);
  await Promise.allSettled(live.map(refetchWhole));
}

/**
 * Asks again for every live query of these documents, whatever its variables, and ends when all have been
 * answered or have failed. It never throws: the client logs a failure.
 */
export async function refetchLive(client: ApolloClient, documents: DocumentNode[]) {
  await Promise.all(documents.map((document) => refetchDocument(client, document)));
}
