import type { ApolloClient } from '@apollo/client';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { awaitTurn } from '@/core/awaitTurn';
import { isRefusal } from '@/core/client/failures';
import { watchSession } from '@/core/client/sessionLink';
import { untilAnswered } from '@/core/client/untilAnswered';
import { onReset } from '@/core/stores/reset';
import { showError, showWaiting } from '@/core/toasts';
import { meVariables } from './useMe';

let underWay: Promise<unknown> = Promise.resolve();
onReset(() => void (underWay = Promise.resolve()));

/** For what `judgeFailure` may have to judge: one after another, since the own record can't tell two apart. */
export function oneByOne(work: () => Promise<unknown>) {
  const sessionLasts = watchSession();
  const others = underWay;
  const done = awaitTurn(others).then((inTime) => (inTime && sessionLasts() ? work() : undefined));
  // The others may outlast this one, which gives up.
  underWay = Promise.allSettled([others, done]);
  return done;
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
