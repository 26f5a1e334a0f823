import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { ME_PROFILE } from '@/api/main/me';

/** The member's own profile; null while it is not loaded or could not be. */
export function useProfile(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { data, loading, error, refetch } = useQuery(ME_PROFILE, { fetchPolicy });
  return { profile: data?.meProfile ?? null, loading, error, refetch: () => refetch() };
}
