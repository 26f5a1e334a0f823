import {
  type ApolloClient,
  ApolloLink,
  type DocumentNode,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';
import { type Observable, shareReplay } from 'rxjs';
import { pageVariables } from './paging/pages';
import { watchSession } from './sessionLink';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Keeps the answer for the next who asks the same. */
    ahead?: boolean;
  }
}

/** Whoever asks later than this after the question gets a new answer. */
const FRESH_FOR = 30_000;

type Early = {
  question: string;
  until: number;
  sessionLasts: () => boolean;
  answer: Observable<ApolloLink.Result>;
};

let early: Early | undefined;

/** Asks for the first page of a list that is yet to be drawn: `usePagedList` with the same arguments then has it. */
export function askAhead<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Omit<Variables, 'page' | 'limit' | 'paging'>>,
  { limit }: { limit: number },
) {
  const document: DocumentNode = query;
  client
    .query({
      query: document,
      variables: { ...variables, ...pageVariables(query, 1, limit) },
      fetchPolicy: 'no-cache',
      context: { ahead: true },
    })
    // The list tells of it.
    .catch(() => undefined);
}

/** Hands out the early answer, once. */
export const aheadLink = new ApolloLink((operation, forward) => {
  const question = `${operation.operationName} ${canonicalStringify(operation.variables)}`;
  if (operation.getContext().ahead) {
    const answer = forward(operation).pipe(shareReplay(1));
    early = { question, until: Date.now() + FRESH_FOR, sessionLasts: watchSession(), answer };
    return answer;
  }
  if (early?.question !== question) return forward(operation);

  const { until, sessionLasts, answer } = early;
  early = undefined;
  return Date.now() < until && sessionLasts() ? answer : forward(operation);
});
