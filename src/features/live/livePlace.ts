import type { ApolloClient } from '@apollo/client';
import { SPOTLIGHTS } from '@/api/main/credits';
import { GET_LIVE_STREAMING_USERS } from '@/api/main/live';
import { LEAVE_STREAMIO_LIVE, STOP_STREAMIO_LIVE } from '@/api/media';
import { refetchLive } from '@/core/client/refetch';
import { untilAnswered } from '@/core/client/untilAnswered';
import { runAction } from '@/core/client/useAction';
import { onReset } from '@/core/stores/reset';

export type LiveStreamCredentials = { channel: string; token: string };

export type LiveScreenParams = LiveStreamCredentials & {
  isHost: boolean;
  /** The streamer's. */
  username: string;
};

type OpenStream = { params: LiveScreenParams; leaveAndClose: () => Promise<void> };

/** What the ways in must know of the live screen, of which there is only ever one. */
type LivePlace = {
  open?: OpenStream;
  /** Whether a start or a join is under way. */
  entering: boolean;
  /** Ends when the server has heard of the last leaving. */
  left: Promise<unknown>;
};

const vacant = (): LivePlace => ({ open: undefined, entering: false, left: Promise.resolve() });

export const livePlace = vacant();

onReset(() => Object.assign(livePlace, vacant()));

/** Makes a screen the open one, until the function that it gives is called. */
export function occupyPlace(open: OpenStream) {
  livePlace.open = open;
  return () => {
    if (livePlace.open === open) livePlace.open = undefined;
  };
}

export function trackLeaving(told: Promise<unknown>) {
  livePlace.left = told;
}

// The server notices by itself that the polls have stopped, so a failure is only logged.
const quietly = { refetch: [SPOTLIGHTS, GET_LIVE_STREAMING_USERS], onError() {} };

/** Takes off air whom the server may have put there, however long the network stays away. */
export async function stayOffAir(client: ApolloClient) {
  await untilAnswered(() => client.mutate({ mutation: STOP_STREAMIO_LIVE, variables: {} }));
  await refetchLive(client, quietly.refetch);
}

/** Tells the server that the host or viewer has gone. */
export async function leaveOnServer(client: ApolloClient, { isHost }: Pick<LiveScreenParams, 'isHost'>) {
  if (isHost) await runAction(client, STOP_STREAMIO_LIVE, {}, quietly);
  else await runAction(client, LEAVE_STREAMIO_LIVE, {}, quietly);
}
