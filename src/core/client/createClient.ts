import { ApolloClient, ApolloLink, CombinedGraphQLErrors, HttpLink, ServerError } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { RetryLink } from '@apollo/client/link/retry';
import { createCache } from '@/api/cache';
import { isOnce, type Service, serviceOf } from '@/api/services';
import { endpointOf } from '@/core/addresses';
import { showAlarm } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { clearAuth, readToken } from './session';
import { sessionLink } from './sessionLink';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Sends an operation to another service than its document's own. */
    service?: Service;
  }
}

export const MISSING_TOKEN_MESSAGE = 'Missing authorization token in request.';
export const BAN_MESSAGE =
  'Your account has been banned. Account is banned for not following the user terms and policy.';

const errorLink = new ErrorLink(({ error, operation }) => {
  if (!CombinedGraphQLErrors.is(error)) {
    appLogger.error(`[Network error]: ${error}`);
    appLogger.error('error', error);
    if (ServerError.is(error) && error.statusCode === 401) void clearAuth(operation.client);
    return;
  }
  for (const { message, locations, path } of error.errors) {
    appLogger.error(
      `[GraphQL error]: Message: ${message}, Location: ${JSON.stringify(locations)}, Path: ${path}`,
    );
    if (message === BAN_MESSAGE) showAlarm(BAN_MESSAGE);
    if (message === BAN_MESSAGE || message === MISSING_TOKEN_MESSAGE) void clearAuth(operation.client);
  }
});

const retryLink = new RetryLink({
  delay: { initial: 1000, max: 3000, jitter: false },
  // Only the answer may have been lost: what would charge or count again is never sent twice.
  attempts: { max: 3, retryIf: (_error, { query }) => !isOnce(query) },
});

const tokenLink = new SetContextLink(async ({ headers }) => {
  const token = await readToken();
  return { headers: { ...headers, authorization: token ? `Bearer ${token}` : '' } };
});

export function createClient() {
  const httpLink = new HttpLink({
    uri: (operation) => endpointOf(operation.getContext().service ?? serviceOf(operation.query)),
    // With the newer media type an HTTP 401 would arrive as an ordinary GraphQL error.
    headers: { accept: 'application/json' },
  });
  return new ApolloClient({
    link: ApolloLink.from([sessionLink, errorLink, retryLink, tokenLink, httpLink]),
    cache: createCache(),
    devtools: { enabled: false },
  });
}
