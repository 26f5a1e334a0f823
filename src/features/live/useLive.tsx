import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { ME } from '@/api/main/me';
import { HOST_STREAMIO_LIVE, JOIN_STREAMIO_LIVE } from '@/api/media';
import { awaitTurn } from '@/core/awaitTurn';
import { isRefusal } from '@/core/client/failures';
import { outlastRequests } from '@/core/client/sessionLink';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { currentMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { goBackTo, navigate } from '@/core/navigation/routes';
import { watchPlace } from '@/core/navigation/watchPlace';
import { audioPopup } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { showError, showToast, showWaiting } from '@/core/toasts';
import type { Maybe } from '@/model/maybe';
import { leaveOnServer, type LiveScreenParams, livePlace, stayOffAir, trackLeaving } from './livePlace';
import { LiveRules } from './LiveRules';

/** Returns to that streamer's screen if it is open. Else `ask` runs, once any other stream has been left. */
async function enter(
  client: ApolloClient,
  streamer: Maybe<string>,
  ask: () => Promise<LiveScreenParams | undefined>,
) {
  const { open, entering } = livePlace;
  if (entering) return;
  if (open && open.params.username === streamer) return goBackTo('StreamIoLiveScreen', open.params);

  livePlace.entering = true;
  const endWaiting = showWaiting('Connecting...');
  try {
    await open?.leaveAndClose();
    const stillHere = watchPlace();
    // Leaving names no stream: arriving late, it would end the new one.
    if (!(await awaitTurn(livePlace.left)) || !stillHere()) return;
    const stream = await ask();
    if (!stream) return;
    // A late answer must not put a member on air who has gone elsewhere, nor play them a stream.
    if (stillHere()) navigate('StreamIoLiveScreen', stream);
    else trackLeaving(leaveOnServer(client, stream));
  } finally {
    endWaiting();
    livePlace.entering = false;
  }
}

/** The two ways into a live stream. */
export function useLive() {
  const client = useApolloClient();
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();

  /** Where only the answer got lost, others would see the member "LIVE". */
  function tellFailure(error: unknown) {
    showError(error);
    if (!isRefusal(error)) trackLeaving(stayOffAir(client));
  }

  async function host() {
    const answer = await runAction(client, HOST_STREAMIO_LIVE, {}, { onError: tellFailure });
    if (!answer) return undefined;
    const { channel, token } = answer.hostStreamIoLive;
    const username = currentMe(client)?.username;
    if (username) return { channel, token, isHost: true, username };
    showToast('Missing Me in cache', 'error');
    trackLeaving(stayOffAir(client));
    return undefined;
  }

  async function join(userId: string, username: string) {
    const answer = await runAction(client, JOIN_STREAMIO_LIVE, { userId });
    if (!answer) return undefined;
    const { channel, token } = answer.joinStreamIoLive;
    if (username) return { channel, token, isHost: false, username };
    showToast('Missing username', 'error');
    return undefined;
  }

  function performStartLiveStream() {
    track('start_live');
    void enter(client, currentMe(client)?.username, host);
  }

  async function startLiveStream() {
    const stillHere = watchPlace();
    if (!currentMe(client) && (!(await outlastRequests(ME)) || !stillHere())) return;
    const me = currentMe(client);
    // Where the own record has failed, nothing is known to be missing: the server decides.
    if (me && !me.profilePhotoApproved)
      return showToast('You need to have an approved profile photo to start a LIVE stream.', 'error');
    openModal('ConfirmModal', {
      title: t('Start live stream?'),
      message: t('Do you want to start a live stream?'),
      content: <LiveRules />,
      confirmButtonGradients: colors.gradientPrimary,
      onConfirm: performStartLiveStream,
    });
    audioPopup();
  }

  function joinLiveStream(userId: string, username: string) {
    track('join_live');
    void enter(client, username, () => join(userId, username));
  }

  return { startLiveStream, joinLiveStream };
}

export type Live = ReturnType<typeof useLive>;
