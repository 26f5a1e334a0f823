import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { SUGGEST_SNAP_FLIRT } from '@/api/ai';
import { SEND_SNAP_FLIRT } from '@/api/main/engagement';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { judgeFailure, oneByOne } from '@/core/members/judgeFailure';
import { changeMe, currentMe } from '@/core/members/useMe';
import { checkSnapFlirtNotification } from '@/core/reminders/scheduledNotifications';
import { showError } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useReview } from '@/core/useReview';
import { appLogger } from '@/device/log';
import { cutText } from '@/model/text/shorten';
import { cleanSuggestion } from './cleanSuggestion';

export const LONGEST_FLIRT = 150;
const SHORTEST_FLIRT = 10;
const REVIEW_DELAY = 1000;

/** Keeps the cached count the server's, also when popup and screen have gone. */
function spendSnapFlirt(client: ApolloClient) {
  const me = currentMe(client);
  if (!me) return;
  const left = Math.max(0, (me.snapFlirts ?? 0) - 1);
  changeMe(client, { snapFlirts: left });
  void checkSnapFlirtNotification(left, me.snapFlirtsDate);
}

/** The text of a snap flirt to one member: typed or suggested, then sent. */
export function useFlirtMessage(userId: string, onSent: () => void) {
  const client = useApolloClient();
  const isMounted = useIsMounted();
  const { check } = useReview();
  const [text, setText] = useState('');
  const [attempt, suggesting] = useOneAtATime();
  const [attemptSend, sending] = useOneAtATime();

  async function send() {
    const before = currentMe(client)?.snapFlirts ?? 0;
    const wasDone = ({ snapFlirts }: Me) => (snapFlirts ?? 0) < before;
    const flirt = { userId, message: text };
    await runAction(client, SEND_SNAP_FLIRT, flirt, {
      logAs: 'Error sending snap flirt',
      onSuccess: accept,
      onError: (error) => judgeFailure(client, error, { wasDone, onSuccess: accept }),
      recheck: [ME],
    });
  }

  function accept() {
    spendSnapFlirt(client);
    if (!isMounted()) return;
    onSent();
    setTimeout(check, REVIEW_DELAY);
  }

  function fail(error: unknown) {
    appLogger.error('Error suggesting snap flirt', error);
    if (isMounted()) showError(error);
  }

  async function suggest() {
    const answer = await client
      .query({ query: SUGGEST_SNAP_FLIRT, variables: { mode: 'FLIRTY', userId }, fetchPolicy: 'no-cache' })
      .catch(fail);
    const suggestion = answer?.data?.suggestSnapFlirt;
    if (suggestion) setText(cleanSuggestion(suggestion));
  }

  return {
    text,
    type: (typed: string) => setText(cutText(typed, LONGEST_FLIRT)),
    suggest: () => attempt(suggest),
    suggesting,
    canSend: text.length >= SHORTEST_FLIRT,
    send: () => attemptSend(() => oneByOne(send)),
    sending,
  };
}
