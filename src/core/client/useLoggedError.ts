import { useEffect } from 'react';
import { appLogger } from '@/device/log';

/** Logs each failure of a query under a tag. */
export function useLoggedError(tag: string, error: unknown) {
  useEffect(() => {
    if (error) appLogger.error(tag, error);
  }, [tag, error]);
}
