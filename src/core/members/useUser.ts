import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { USER } from '@/api/main/members';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';

/** Another member: at once from the cache when seen before, then fresh from the server. */
export function useUser(username: string, fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') {
  const { data, loading, error, refetch } = useQuery(USER, { variables: { username }, fetchPolicy });
  useLoggedFailure('onError', error);
  return { user: data?.user ?? null, loading, error, refetch: () => refetch() };
}
