import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SPOTLIGHTS } from '@/api/main/credits';
import { GET_LIVE_STREAMING_USERS } from '@/api/main/live';
import { LEAVE_STREAMIO_LIVE, STOP_STREAMIO_LIVE } from '@/api/media';
import { watchSession } from '@/core/client/sessionLink';
import { runAction } from '@/core/client/useAction';
import { useClose } from '@/core/navigation/useClose';
import type { Call } from '@/device/live/call.types';
import { type LiveScreenParams, occupyPlace, trackLeaving } from '@/features/live/livePlace';

// The server notices by itself that the polls have stopped, so a failure is only logged.
const quietly = { refetch: [SPOTLIGHTS, GET_LIVE_STREAMING_USERS], onError() {} };

async function tellServer(client: ApolloClient, isHost: boolean) {
  if (isHost) await runAction(client, STOP_STREAMIO_LIVE, {}, quietly);
  else await runAction(client, LEAVE_STREAMIO_LIVE, {}, quietly);
}

/**
 * Gives `leaveAndClose()`. Its steps run once, also when the screen goes in any other way.
 * Meanwhile the ways into a stream know this screen as the open one.
 */
export function useLeave(params: LiveScreenParams, call: Call | undefined) {
  const client = useApolloClient();
  const close = useClose();
  const [sessionLasts] = useState(watchSession);
  const mayClose = useRef<Promise<unknown>>(null);

  function endCall() {
    if (mayClose.current) return mayClose.current;
    const disconnected = Promise.resolve(call?.leave());
    const told = disconnected.then(() => (sessionLasts() ? tellServer(client, params.isHost) : undefined));
    trackLeaving(told);
    mayClose.current = params.isHost ? disconnected : told;
    return mayClose.current;
  }

  async function leaveAndClose() {
    await endCall();
    close();
  }

  const makeWay = useEffectEvent(leaveAndClose);
  const gone = useEffectEvent(endCall);
  const occupy = useEffectEvent(() => occupyPlace({ params, leaveAndClose: () => makeWay() }));
  useEffect(() => {
    const vacate = occupy();
    return () => {
      vacate();
      void gone();
    };
  }, []);

  return leaveAndClose;
}
