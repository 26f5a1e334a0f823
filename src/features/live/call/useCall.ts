import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { createStore, useStore } from 'zustand';
import { STAND_IN_ORIGIN } from '@/core/addresses';
import { useMe } from '@/core/members/useMe';
import { type Call, type CallTerms, JOINING } from '@/device/live/call.types';
import { joinCall } from '@/device/live/joinCall';
import { restWhileCovered } from './restWhileCovered';

const notYet = createStore(() => JOINING);

/**
 * A screen's place in a stream or a call. It joins once the member's record is there, and leaves when the screen
 * goes, whichever way. `call` is missing until then.
 */
export function useCall(terms: CallTerms) {
  const me = useMe();
  const { key } = useRoute();
  const [held] = useState(() => createStore<{ joined?: Call }>(() => ({})));
  const call = useStore(held).joined;
  const [attempt, setAttempt] = useState(0);
  const state = useStore(call?.state ?? notYet);

  const join = useEffectEvent(() => {
    const joined = me ? joinCall(terms, { id: me._id, name: me.username }, STAND_IN_ORIGIN) : undefined;
    held.setState({ joined });
    return joined;
  });
  useEffect(() => {
    const joined = join();
    const stopResting = joined && restWhileCovered(joined, key);
    return () => {
      stopResting?.();
      void joined?.leave();
    };
  }, [me?._id, terms.token, attempt, key]);

  return { ...state, call, retry: () => setAttempt(attempt + 1) };
}
