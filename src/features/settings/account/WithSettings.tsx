import type { ReactNode } from 'react';
import { useMeSettings } from '@/core/members/useMeSettings';
import { Pending } from '@/ui/feedback/Pending';

/** Loads the account's settings anew, and draws its switches once they are there. */
export function WithSettings({ children }: { children: ReactNode }) {
  const { data, error, refetch } = useMeSettings();
  return data ? children : <Pending error={error} onRetry={refetch} />;
}
