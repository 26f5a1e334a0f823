import { revokeVideoTokens, seatsIn } from '@server/outside/videoService';
import { addMessage } from '@server/world/chats/chats';
import { memberNamed } from '@server/world/members';
import { answersDrawn, member, pass, press, sent, standIn } from '@test/bed';
import { plugInCamera } from '@test/camera';
import { chatWith, openChat } from '@test/chats';
import { screen, waitFor } from '@testing-library/react';
import { goBack, navigationRef } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

jest.mock('@/device/telemetry/productAnalytics');

const { control, world } = standIn;
const ACCESS = 'getStreamIoCallData';
const WAITING = 'Waiting for the other member...';

const switchOf = (name: string) => screen.getByRole('checkbox', { name });
const inCall = () => seatsIn(world, chatWith('jonas')._id);
const requested = () => sent(ACCESS).map(({ variables }) => variables.sendMessageRequest);

const events = () => jest.mocked(productAnalytics.track).mock.calls.map(([name]) => name);

beforeEach(() => jest.clearAllMocks());

function openRequest() {
  addMessage(world, chatWith('jonas'), memberNamed(world, 'jonas'), { text: 'Call', videoCallRequest: true });
  return openChat();
}

async function answerRequest() {
  await openRequest();
  await press(/Press here to join call/);
}

async function startCall() {
  await press('Video call');
  await screen.findByText('Do you want to start a video call?');
  await pass(600);
  await press('Confirm');
}

test.each([
  ['posts a request', openChat, true],
  ['posts none after a request', openRequest, false],
])('calling %s', async (_what, open, posts) => {
  await open();
  await startCall();
  await screen.findByText(WAITING);
  expect(requested()).toEqual([posts]);
  expect(events()).toContain('video_call_started');
});

test.each([
  ['hanging up', () => press('Hang up')],
  ['going back', goBack],
  ['a sign-out', () => useAuthStore.getState().setAuthenticated(false)],
])('%s frees camera and microphone, and leaves the call', async (_way, leave) => {
  const { inUse } = plugInCamera();
  await answerRequest();
  await waitFor(() => expect(inUse()).toEqual(['video', 'audio']));
  expect(requested()).toEqual([false]);
  expect(inCall()).toHaveLength(1);

  await leave();
  await waitFor(() => expect(inUse()).toEqual([]));
  await waitFor(() => expect(inCall()).toEqual([]));
});

test('a camera that is granted after the hang-up is given back', async () => {
  const { getUserMedia, inUse } = plugInCamera();
  const camera = await getUserMedia({ video: true });
  let grant = () => {};
  getUserMedia.mockReturnValueOnce(new Promise((resolve) => (grant = () => resolve(camera))));
  await answerRequest();
  await screen.findByText(WAITING);
  await press('Hang up');
  await waitFor(() => expect(inCall()).toEqual([]));

  grant();
  await waitFor(() => expect(inUse()).toEqual([]));
});

test('a refused camera is off, leaves the microphone on, and can be asked for again', async () => {
  const { getUserMedia, inUse } = plugInCamera();
  getUserMedia.mockRejectedValueOnce(new Error('Permission denied'));
  await answerRequest();
  await screen.findByText(WAITING);
  await waitFor(() => expect(switchOf('Microphone')).toBeChecked());
  expect(switchOf('Camera')).not.toBeChecked();

  await member.click(switchOf('Camera'));
  await member.click(switchOf('Microphone'));
  await waitFor(() => expect(inUse()).toEqual(['video']));
});

test('a call that fails says so, frees the camera, and can be tried again', async () => {
  const { inUse } = plugInCamera();
  await answerRequest();
  await waitFor(() => expect(inUse()).toHaveLength(2));

  revokeVideoTokens(world, chatWith('jonas')._id);
  await screen.findByText('The video call failed.');
  expect(inUse()).toEqual([]);

  for (const videoPass of world.videoPasses) videoPass.revoked = false;
  await press('Retry');
  await screen.findByText(WAITING);
});

test.each([
  ['Not now.', () => control.fail(ACCESS, 'Not now.')],
  ['Could not get authorization tokens.', () => control.thin(ACCESS)],
])('no access: "%s"', async (reason, spoil) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  spoil();
  await answerRequest();
  await screen.findByText(`Failed to start video call. ${reason}`);
  expect(screen.queryByRole('button', { name: 'Hang up' })).toBeNull();
  log.mockRestore();
});

test('a double press asks once, and an answer after the chat was left opens no call', async () => {
  control.lag(ACCESS, 60_000);
  await openRequest();
  await member.dblClick(await screen.findByText('Press here to join call'));
  goBack();
  control.clearFaults();
  await answersDrawn();
  expect(events().filter((name) => name === 'video_call_request_joined')).toHaveLength(1);
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('StreamIoVideoScreen');
  expect(requested()).toHaveLength(1);
});
