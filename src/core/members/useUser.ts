import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { USER } from '@/api/main/members';
import { appLogger } from '@/device/log';

/** Another member: at once from the cache when seen before, then fresh from the server. */
export function useUser(username: string) {
  const { data, loading, error, refetch } = useQuery(USER, {
    variables: { username },
    fetchPolicy: 'cache-and-network',
  });
  useEffect(() => {
    if (error) appLogger.error('onError', error);
  }, [error]);
  return { user: data?.user ?? null, loading, error, refetch: () => refetch() };
}
