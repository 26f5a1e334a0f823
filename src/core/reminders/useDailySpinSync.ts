import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { ME_SETTINGS } from '@/api/main/me';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { syncDailySpinReminder } from './scheduledNotifications';

/** Keeps the wheel's reminder in line with the member's settings. `logAs` is what the log calls a failure. */
export function useDailySpinSync(logAs: string) {
  const { data, error } = useQuery(ME_SETTINGS);
  const meSettings = data?.meSettings;
  useEffect(() => {
    if (meSettings) void syncDailySpinReminder(meSettings);
  }, [meSettings]);
  useLoggedFailure(logAs, error);
}
