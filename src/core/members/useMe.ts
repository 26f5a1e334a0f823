import type { ApolloClient, WatchQueryFetchPolicy } from '@apollo/client';
import { useLazyQuery, useQuery } from '@apollo/client/react';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { changeRecord } from '@/core/client/changeRecord';
import { APP_VERSION } from '@/device/settings';

// The same variables everywhere: one cache entry, which any fetch refreshes for every view.
export const meVariables = { currentAppVersion: APP_VERSION };

export function useMeQuery(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { data, loading, error, refetch } = useQuery(ME, { variables: meVariables, fetchPolicy });
  return { me: data?.me, loading, error, refetchMe: () => refetch() };
}

/** The signed-in member, or null while there is none. */
export const useMe = (fetchPolicy?: WatchQueryFetchPolicy) => useMeQuery(fetchPolicy).me ?? null;

/** The member of this moment, for what is decided at a press: a list's rows needn't follow the own record. */
export const currentMe = (client: ApolloClient) =>
  client.readQuery({ query: ME, variables: meVariables })?.me;

/** Changes what every view shows of the signed-in member. */
export function changeMe(client: ApolloClient, values: Partial<Me>) {
  const me = currentMe(client);
  if (me) changeRecord(client, me, values);
}

export function useMeLazy() {
  const [ask, { loading }] = useLazyQuery(ME, { fetchPolicy: 'network-only' });
  return { fetchMe: () => ask({ variables: meVariables }).retain(), loading };
}
