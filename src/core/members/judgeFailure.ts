import type { ApolloClient } from '@apollo/client';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { createQueue } from '@/core/client/createQueue';
import { isRefusal } from '@/core/client/failures';
import { watchSession } from '@/core/client/sessionLink';
import { untilAnswered } from '@/core/client/untilAnswered';
import { showError, showWaiting } from '@/core/toasts';
import { watchPatience } from '@/core/watchPatience';
import { meVariables } from './useMe';

const queue = createQueue();

/** For what `judgeFailure` may have to judge: one after another, since the own record can't tell two apart. */
export function oneByOne(work: () => Promise<unknown>) {
  const stillCounts = watchPatience();
  return queue(async () => {
    if (stillCounts()) await work();
  });
}

const readMe = (client: ApolloClient) =>
  client.query({
    query: ME,
    variables: meVariables,
    fetchPolicy: 'no-cache',
    // The answer to a request under way may be older than the change.
    context: { queryDeduplication: false },
  });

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
  const sessionLasts = watchSession();
  const endWaiting = showWaiting('Connecting...');
  const answer = await untilAnswered(() => readMe(client));
  endWaiting();
  if (!sessionLasts()) return;
  if (answer?.data && wasDone(answer.data.me)) onSuccess();
  else onFailure(error);
}
