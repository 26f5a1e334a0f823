import { addMessage } from '@server/world/chats/chats';
import { memberNamed } from '@server/world/members';
import { allowBanners, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { plugInCamera } from '@test/camera';
import { chatWith, openChat } from '@test/chats';
import { screen, waitFor } from '@testing-library/react';
import { cutOffRequests } from '@/core/client/sessionLink';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';
import * as links from '@/device/links/links';
import { AppNotifType } from '@/features/notifications/banners/appNotif';
import { addNotifications } from '@/features/notifications/banners/queue';

const BANNER = 'You have unopened gifts!';
const { world } = standIn;

async function goLive() {
  await signIn();
  renderApp('/discover');
  await waitFor(() => expect(sent('me')).not.toEqual([]));
  await press('Start live stream');
  await screen.findByText('Start live stream?');
  await pass(600);
  await press('Confirm');
}

async function answerCall() {
  addMessage(world, chatWith('jonas'), memberNamed(world, 'jonas'), { text: 'Call', videoCallRequest: true });
  await openChat();
  await press(/Press here to join call/);
}

// Its end tells the server that the stream is over, which by then is the next test's.
afterEach(cutOffRequests);

test.each([
  ['stream', goLive],
  ['call', answerCall],
])('no camera runs out of sight in a %s', async (_, open) => {
  const subscribe = jest.spyOn(links, 'onLinkOpened');
  const { inUse } = plugInCamera();
  await open();
  await waitFor(() => expect(inUse()).toEqual(['video', 'audio']));

  allowBanners();
  const banner = { id: 'gifts', type: AppNotifType.GiftsNotif, title: BANNER, message: '', payload: '' };
  addNotifications(memberNamed(world, 'maya')._id, [banner]);
  navigate('LiveViewersScreen', { userId: '' });
  await screen.findByText('LIVE Viewers');
  expect([screen.queryByText(BANNER), inUse()]).toEqual([null, ['video', 'audio']]);

  navigate('FeedbackScreen');
  await waitFor(() => expect(inUse()).toEqual([]));
  goBack();
  await waitFor(() => expect(inUse()).toEqual(['video', 'audio']));

  subscribe.mock.lastCall?.[0]('talvoren://wheelspin');
  await screen.findByText(BANNER);
  expect(inUse()).toEqual([]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('WheelSpinScreen');
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).not.toContain('LiveViewersScreen');
});
