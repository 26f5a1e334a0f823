import type { ApolloClient, DocumentNode } from '@apollo/client';
import { outlastRequests } from './sessionLink';

async function refetchDocument(client: ApolloClient, document: DocumentNode) {
  // The client would merge the refetch with a request under way, whose answer may be older than the change.
  if (!(await outlastRequests(document))) return;
  const live = [...client.getObservableQueries('active')].filter(({ options }) => options.query === document);
  await Promise.allSettled(live.map((query) => query.refetch()));
}

/**
 * Asks again for every live query of these documents, whatever its variables, and ends when all have been
 * answered or have failed. It never throws: the client logs a failure.
 */
export async function refetchLive(client: ApolloClient, documents: DocumentNode[]) {
  await Promise.all(documents.map((document) => refetchDocument(client, document)));
}
