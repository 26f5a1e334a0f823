import { ApolloClient, ApolloLink, CombinedGraphQLErrors, type ErrorLike, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { RetryLink } from '@apollo/client/link/retry';
import { catchError, identity, throwError, timeout } from 'rxjs';
import { createCache } from '@/api/cache';
import { isOnce, type Service, serviceOf } from '@/api/services';
import { endpointOf } from '@/core/addresses';
import { showAlarm } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { aheadLink } from './aheadLink';
import { BAN_MESSAGE, endsSignIn, isBadAnswer, NoAnswer, signOutMessageOf } from './failures';
import { sendMissedLogout } from './missedLogout';
import { clearAuth, readToken } from './session';
import { sessionLink } from './sessionLink';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Sends an operation to another service than its document's own. */
    service?: Service;
    /** Told when an answer got lost and the operation goes out again: it may have been carried out already. */
    onLostAnswer?: () => void;
  }
}

const TIME_LIMIT = 30_000;

const serviceFor = (operation: ApolloLink.Operation) =>
  operation.getContext().service ?? serviceOf(operation.query);

function logFailure(error: ErrorLike, operation?: string) {
  const log = (line: string) => appLogger.error(`${line}, Operation: ${operation}`);
  if (!CombinedGraphQLErrors.is(error)) {
    log(`[Network error]: ${error instanceof NoAnswer ? error.cause : error}`);
    appLogger.error('error', error);
    return;
  }
  for (const { message, locations, path } of error.errors) {
    log(`[GraphQL error]: Message: ${message}, Location: ${JSON.stringify(locations)}, Path: ${path}`);
  }
}

const errorLink = new ErrorLink(({ error, operation }) => {
  logFailure(error, operation.operationName);
  if (signOutMessageOf(error) === BAN_MESSAGE) showAlarm(BAN_MESSAGE);
  if (endsSignIn(error)) void clearAuth(operation.client);
});

/** Gives up on a request that stays unanswered, re-sent or not. The AI service may think for as long as it needs. */
const noAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    serviceFor(operation) === 'api-ai' ? identity : timeout(TIME_LIMIT),
    catchError((error) => throwError(() => (isBadAnswer(error) ? error : new NoAnswer(error)))),
  ),
);

function retryIf(error: ErrorLike, operation: ApolloLink.Operation) {
  // Only the answer may have been lost: what would charge or count again is never sent twice.
  if (isOnce(operation.query) || signOutMessageOf(error)) return false;
  if (!isBadAnswer(error)) operation.getContext().onLostAnswer?.();
  return true;
}

const retryLink = new RetryLink({
  delay: { initial: 1000, max: 3000, jitter: false },
  attempts: { max: 3, retryIf },
});

const tokenLink = new SetContextLink(async ({ headers }) => {
  const token = await readToken();
  // Without one, this may be the next sign-in.
  if (!token) await sendMissedLogout();
  return { headers: { ...headers, authorization: token ? `Bearer ${token}` : '' } };
});

export function createClient() {
  const httpLink = new HttpLink({
    uri: (operation) => endpointOf(serviceFor(operation)),
    // With the newer media type an HTTP 401 would arrive as an ordinary GraphQL error.
    headers: { accept: 'application/json' },
  });
  return new ApolloClient({
    link: ApolloLink.from([aheadLink, sessionLink, errorLink, noAnswerLink, retryLink, tokenLink, httpLink]),
    cache: createCache(),
    devtools: { enabled: false },
  });
}
