import { useQuery } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { USER } from '@/api/main/members';
import { useMeQuery } from '@/core/members/useMe';
import { OnPicture } from '@/core/theme/Ground';
import { useCall } from '@/features/live/call/useCall';
import type { LiveScreenParams } from '@/features/live/livePlace';
import { Pending } from '@/ui/feedback/Pending';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { Overlays } from './Overlays';
import { useLiveHeader } from './useLiveHeader';
import { useStream } from './useStream';

declare module '@/core/navigation/routes' {
  interface Routes {
    StreamIoLiveScreen: LiveScreenParams;
  }
}

const NO_STREAMER = new Error('User not found.');
const NO_CONNECTION = new Error('Could not connect to the live stream.');

/** A live stream, for its host and for its viewers. */
export function StreamIoLiveScreen(params: LiveScreenParams) {
  const { channel, token, isHost, username } = params;
  const own = useMeQuery();
  const record = useQuery(USER, { variables: { username } });
  const streamer = record.data?.user ?? record.previousData?.user;
  const { call, status, retry, camera, microphone } = useCall({
    id: channel,
    token,
    role: isHost ? 'host' : 'viewer',
  });
  const { state, leave } = useStream(params, streamer?._id, call);
  useLiveHeader({ isHost, streamerId: isHost ? own.me?._id : streamer?._id, leave });

  if (state.ending) return <Waiting />;
  if (!own.me) return <Waiting error={own.error} onRetry={own.refetchMe} />;
  if (!streamer)
    return (
      <Waiting error={!record.loading && (record.error ?? NO_STREAMER)} onRetry={() => record.refetch()} />
    );
  if (!call || status !== 'joined')
    return <Waiting error={status === 'failed' && NO_CONNECTION} onRetry={retry} />;

  return (
    <View style={styles.stage}>
      {isHost ? call.renderOwn() : call.renderOther(leave)}
      <OnPicture>
        <Overlays
          streamer={streamer}
          state={state}
          hosting={isHost ? { camera, microphone, toggle: call.toggle } : undefined}
        />
      </OnPicture>
    </View>
  );
}

function Waiting({ error, onRetry }: { error?: unknown; onRetry?: () => unknown }) {
  return (
    <ScreenWrapper>
      <Pending error={error} onRetry={() => onRetry?.()} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ stage: { flex: 1, overflow: 'hidden', backgroundColor: 'black' } });
