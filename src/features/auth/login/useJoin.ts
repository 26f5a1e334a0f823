import { useApolloClient } from '@apollo/client/react';
import { INIT_JOIN_SIGNUP } from '@/api/auth';
import { useAction } from '@/core/client/useAction';
import { showToast } from '@/core/toasts';
import { settings } from '@/device/settings';
import { askForTerms } from './askForTerms';
import { beginSignup, newAccount } from './entering';

/** Gives `join`: the terms, then a new account and its first step. A press while that runs is ignored. */
export function useJoin() {
  const client = useApolloClient();
  const [start, starting] = useAction(INIT_JOIN_SIGNUP, {
    onSuccess: ({ initJoinSignup }) => beginSignup(client, initJoinSignup, 'join'),
    logAs: 'Failed to start join process',
    onError: () => showToast(`Failed to join, try again later or contact ${settings.SUPPORT_EMAIL}`, 'error'),
  });

  return function join() {
    if (!starting) askForTerms(() => start({ args: newAccount() }));
  };
}
