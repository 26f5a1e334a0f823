import { useApolloClient } from '@apollo/client/react';
import { DEACTIVATE_ACCOUNT, ME } from '@/api/main/me';
import { runAction } from '@/core/client/useAction';
import { showToast } from '@/core/toasts';

/** Gives the action that pauses the account (`true`) or resumes it. */
export function useDeactivate() {
  const client = useApolloClient();
  return (value: boolean) =>
    void runAction(
      client,
      DEACTIVATE_ACCOUNT,
      { value },
      {
        success: value ? 'Your account has been deactivated.' : 'Your account has been activated.',
        refetch: [ME],
        onError: () => showToast('Failed to handle deactivate status...', 'error'),
      },
    );
}
