import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { ME_SETTINGS } from '@/api/main/me';
import { appLogger } from '@/device/log';

/** The settings that the server keeps for all of the member's devices. */
export function useMeSettings(fetchPolicy: WatchQueryFetchPolicy = 'network-only') {
  const { data, loading, error, refetch } = useQuery(ME_SETTINGS, { fetchPolicy });
  useEffect(() => {
    if (error) appLogger.error('🙋 useMeSettings: onError called', error);
  }, [error]);
  return { data, loading, error, refetch: () => refetch() };
}
