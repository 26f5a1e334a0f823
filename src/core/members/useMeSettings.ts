import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { ME_SETTINGS } from '@/api/main/me';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';

/** The settings that the server keeps for all of the member's devices. */
export function useMeSettings(fetchPolicy: WatchQueryFetchPolicy = 'network-only') {
  const { data, loading, error, refetch } = useQuery(ME_SETTINGS, { fetchPolicy });
  useLoggedFailure('🙋 useMeSettings: onError called', error);
  return { data, loading, error, refetch: () => refetch() };
}
