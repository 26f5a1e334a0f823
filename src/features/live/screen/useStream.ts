import { useState } from 'react';
import { createStore, useStore } from 'zustand';
import { GET_LIVE_STREAM_DATA } from '@/api/main/live';
import type { LiveStreamData } from '@/api/types';
import { usePoll } from '@/core/client/usePoll';
import { audioSuccess } from '@/core/sounds';
import { useLater } from '@/core/timers';
import { showToast } from '@/core/toasts';
import type { Call } from '@/device/live/call.types';
import { hapticImpactLight } from '@/device/system/haptics';
import type { LiveScreenParams } from '@/features/live/livePlace';
import { applyAnswer, type Ending, type LiveScreenState, openedAt } from './screenState';
import { useLeave } from './useLeave';

export const LIVE_POLL_INTERVAL = 5000;
const POPUP_TIME = 3000;

const farewells: Record<Ending, (() => void) | undefined> = {
  ended: () => showToast('Live stream ended', 'success'),
  banned: () => showToast('You are banned from the live stream', 'error'),
  left: undefined,
};

/** Follows a stream by its poll, until it ends or the member leaves. Nothing is asked without `streamerId`. */
export function useStream(params: LiveScreenParams, streamerId: string | undefined, call: Call | undefined) {
  // A store, since the poll goes on while the screen is covered and not drawn.
  const [store] = useState(() => createStore(() => openedAt(new Date())));
  const state = useStore(store);
  const leaveAndClose = useLeave(params, call);
  const later = useLater();

  async function end(ending: Ending) {
    store.setState({ ending });
    await leaveAndClose();
    farewells[ending]?.();
  }

  function celebrate(popup: LiveScreenState['popup']) {
    hapticImpactLight();
    audioSuccess();
    later(() => store.getState().popup === popup && store.setState({ popup: undefined }), POPUP_TIME);
  }

  function take(answer: LiveStreamData) {
    const before = store.getState();
    const after = applyAnswer(before, answer, Date.now());
    store.setState(after);
    if (after.ending && !before.ending) void end(after.ending);
    if (after.popup !== before.popup) celebrate(after.popup);
  }

  function question() {
    const { lastPollDate, videoActive } = store.getState();
    const cameraOn = call?.state.getState().camera ?? false;
    return { userId: streamerId ?? '', lastPollDate, videoActive: params.isHost ? cameraOn : videoActive };
  }

  usePoll(GET_LIVE_STREAM_DATA, {
    variables: question,
    every: streamerId && !state.ending ? LIVE_POLL_INTERVAL : null,
    cached: false,
    then: ({ getLiveStreamData }) => take(getLiveStreamData),
  });

  return { state, leave: () => end('left') };
}
