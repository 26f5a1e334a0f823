import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { watchSession } from '@/core/client/sessionLink';
import { useClose } from '@/core/navigation/useClose';
import type { Call } from '@/device/live/call.types';
import { type LiveScreenParams, leaveOnServer, occupyPlace, trackLeaving } from '@/features/live/livePlace';

/**
 * Gives `leaveAndClose()`. Its steps run once, also when the screen goes in any other way.
 * Meanwhile the ways into a stream know this screen as the open one.
 */
export function useLeave(params: LiveScreenParams, call: Call | undefined) {
  const client = useApolloClient();
  const close = useClose();
  const [sessionLasts] = useState(watchSession);
  const disconnected = useRef<Promise<unknown>>(null);

  // Nobody waits for the server on their way out, but the next stream does.
  function endCall() {
    if (disconnected.current) return disconnected.current;
    disconnected.current = Promise.resolve(call?.leave());
    trackLeaving(
      disconnected.current.then(() => (sessionLasts() ? leaveOnServer(client, params) : undefined)),
    );
    return disconnected.current;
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
