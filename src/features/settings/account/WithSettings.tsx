import type { ReactNode } from 'react';
import { Pending } from '@/ui/feedback/Pending';
import { useMeSettings } from './useMeSettings';

/** Loads the account's settings anew, and draws its switches once they are there. */
export function WithSettings({ children }: { children: ReactNode }) {
  const { data, error, refetch } = useMeSettings();
  return data ? children : <Pending error={error} onRetry={refetch} />;
}
