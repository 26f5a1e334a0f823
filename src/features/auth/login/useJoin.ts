import { useApolloClient } from '@apollo/client/react';
import { INIT_JOIN_SIGNUP } from '@/api/auth';
import { runAction } from '@/core/client/useAction';
import { watchPlace } from '@/core/navigation/watchPlace';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { settings } from '@/device/settings';
import { askForTerms } from './askForTerms';
import { beginSignup, newAccount } from './entering';

/**
 * Gives `join`, the terms, then a new account and its first step, and whether that runs: a press is then ignored.
 * It goes no further for a member who has meanwhile gone to sign in instead.
 */
export function useJoin(isOffered: () => boolean) {
  const client = useApolloClient();
  const [attempt, joining] = useOneAtATime();

  function start() {
    const stillHere = watchPlace();
    return runAction(
      client,
      INIT_JOIN_SIGNUP,
      { args: newAccount() },
      {
        onSuccess: ({ initJoinSignup }) =>
          isOffered() && stillHere() && beginSignup(client, initJoinSignup, 'join'),
        logAs: 'Failed to start join process',
        onError: () =>
          showToast(`Failed to join, try again later or contact ${settings.SUPPORT_EMAIL}`, 'error'),
      },
    );
  }

  function join() {
    if (!joining) askForTerms(() => attempt(start));
  }
  return [join, joining] as const;
}
