import { useEffect } from 'react';
import { appLogger } from '@/device/log';

/** Writes each failure of a query to the log, under a tag. */
export function useLoggedFailure(tag: string, error: unknown) {
  useEffect(() => {
    if (error) appLogger.error(tag, error);
  }, [tag, error]);
}
