import type { ApolloClient } from '@apollo/client';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { isRefusal } from '@/core/client/failures';
import { watchSession } from '@/core/client/sessionLink';
import { wait } from '@/core/timers';
import { showError, showWaiting } from '@/core/toasts';
import { meVariables } from './useMe';

const ASK_AGAIN = 3000;

/** The own record as the server has it, however long the network stays away. Nothing once the sign-in has ended. */
async function readMe(client: ApolloClient) {
  const sessionLasts = watchSession();
  while (sessionLasts()) {
    try {
      const { data } = await client.query({
        query: ME,
        variables: meVariables,
        fetchPolicy: 'no-cache',
        // The answer to a request under way may be older than the change.
        context: { queryDeduplication: false },
      });
      return data?.me;
    } catch {
      if (sessionLasts()) await wait(ASK_AGAIN);
    }
  }
}

type Verdicts = {
  /** Whether the own record shows that it was done. */
  wasDone: (me: Me) => boolean;
  onSuccess: () => void;
  onFailure?: (error: unknown) => void;
};

/**
 * An action's `onError` where a second try would cost the member twice. If only the answer got lost, that is a
 * success. The action runs until the server can tell.
 */
export async function judgeFailure(
  client: ApolloClient,
  error: unknown,
  { wasDone, onSuccess, onFailure = showError }: Verdicts,
) {
  if (isRefusal(error)) return onFailure(error);
  const endWaiting = showWaiting('Connecting...');
  const me = await readMe(client);
  endWaiting();
  if (!me) return;
  if (wasDone(me)) onSuccess();
  else onFailure(error);
}
