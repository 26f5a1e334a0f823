import { addEntry, runningStreamOf, setBan, startStream, stopStream } from '@server/world/live/liveStreams';
import { memberNamed } from '@server/world/members';
import { member, pass, passUntilSent, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { plugInCamera } from '@test/camera';
import { screen, waitFor, within } from '@testing-library/react';
import { PAGED_REELS } from '@/api/main/reels';
import { cutOffRequests, outlastRequests } from '@/core/client/sessionLink';
import { userModalParams } from '@/core/members/useOpenMember';
import { DIALOG_ANIMATION_TIME, isModalOpen, openModal } from '@/core/navigation/dialogs';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { stampFilter } from '@/core/stores/useFilter';
import { MINUTE } from '@/model/dates';

const { control } = standIn;
const POLL = 'getLiveStreamData';

const named = (username: string) => memberNamed(standIn.world, username);
const routes = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name }) => name)
    .slice(1);
const nextPoll = () => passUntilSent(POLL, sent(POLL).length + 1);

/** A dialog takes no press in its first half second. */
async function choose(text: string) {
  const target = await screen.findByText(text);
  await pass(600);
  await member.click(target);
}

async function open(path?: string, username?: string) {
  await signIn(username);
  renderApp(path);
  await waitFor(() => expect(sent('me')).not.toEqual([]));
}

async function joinFromCard(username: string) {
  openModal('UserModal', userModalParams(null, { username }));
  await choose('LIVE now');
}

async function watchJonas() {
  startStream(standIn.world, named('jonas'));
  await open();
  await joinFromCard('jonas');
  await screen.findByText('Send gift');
  await pass(DIALOG_ANIMATION_TIME);
}

async function goLive() {
  const devices = plugInCamera();
  await open('/discover');
  await member.click(await screen.findByText('Start live stream'));
  await choose('Confirm');
  await screen.findByText('All comments');
  await waitFor(() => expect(devices.inUse()).toEqual(['video', 'audio']));
  return devices;
}

/** A screen that is still open when its test ends would tell the next test's server that it has left. */
const leaveSilently = cutOffRequests;

describe('the host', () => {
  afterEach(leaveSilently);

  test('needs an approved photo', async () => {
    named('maya').profilePhotoUploadId = undefined;
    await open('/discover');
    await member.click(await screen.findByText('Start live stream'));
    await screen.findByText(/You need to have an approved profile photo/);
    expect(isModalOpen('ConfirmModal')).toBe(false);
  });

  test('reports the camera, whatever an answer says, and is warned while it is off', async () => {
    control.moveClock(3600);
    await goLive();
    control.thin(POLL, 1);
    await nextPoll();
    await nextPoll();
    await member.click(screen.getByRole('checkbox', { name: 'Camera' }));
    await screen.findByText('Turn on camera to continue LIVE');
    expect(screen.getByRole('timer')).toHaveTextContent(/^0[23]:/);
    await nextPoll();
    expect(sent(POLL).map(({ variables }) => variables.videoActive)).toEqual([true, true, false]);
  });

  test.each([
    ['the header', () => press('Close')],
    ['going back', goBack],
  ])('leaves by %s without waiting for the server', async (_way, leave) => {
    const { inUse } = await goLive();
    control.lag('stopStreamIoLive', 60_000);
    await leave();
    await waitFor(() => expect([routes(), inUse()]).toEqual([[], []]));
    await pass(1000);
    await waitFor(() => expect(sent('stopStreamIoLive')).toHaveLength(1));
  });

  test('goes off air where the answer to the start got lost, however long that takes, and no other start waits for it', async () => {
    await open('/discover');
    await press('Start live stream');
    control.loseAnswer('hostStreamIoLive', 1);
    control.failWithStatus('stopStreamIoLive', 503);
    await choose('Confirm');
    await waitFor(() => expect(named('maya').sendingLive).toBe(true));

    await press('Start live stream');
    await choose('Confirm');
    await screen.findByText('Connecting...');
    await pass(31_000);
    await screen.findByText('Please check your internet connection');

    await press('Start live stream');
    await choose('Confirm');
    await screen.findByText('Connecting...');
    navigate('FeedbackScreen');
    control.clearFaults();
    await passUntilSent('stopStreamIoLive', sent('stopStreamIoLive').length + 1);
    await waitFor(() => expect(named('maya').sendingLive).toBe(false));
    await waitFor(() => expect(screen.queryByText('Connecting...')).toBeNull());
    expect(sent('hostStreamIoLive')).toHaveLength(1);
  });

  test('frees the camera at a sign-out', async () => {
    const { inUse } = await goLive();
    useAuthStore.getState().setAuthenticated(false);
    await waitFor(() => expect(inUse()).toEqual([]));
  });

  test("goes off air before joining another member's stream", async () => {
    startStream(standIn.world, named('jonas'));
    const { inUse } = await goLive();
    control.lag('stopStreamIoLive', 200);
    await joinFromCard('jonas');
    await screen.findByText('Send gift');
    expect([named('maya').sendingLive, inUse(), routes()]).toEqual([false, [], ['StreamIoLiveScreen']]);
  });

  test('bans from the band', async () => {
    await goLive();
    const stream = runningStreamOf(standIn.world, named('maya'));
    if (stream) addEntry(standIn.world, stream, named('jonas'), { comment: 'Boo' });
    await nextPoll();
    await press(/Boo/);
    await choose('Ban user from your LIVE');
    await screen.findByText('User banned from your LIVE streams');
    expect(standIn.world.liveBans).toEqual([{ hostId: named('maya')._id, userId: named('jonas')._id }]);
  });
});

test.each([
  ['their own', 'hostStreamIoLive', 'stopStreamIoLive', ['Start live stream', 'Confirm']],
  ["another's", 'joinStreamIoLive', 'leaveStreamIoLive', [/^LIVE: jonas/i]],
])(
  'a late answer opens no stream, %s, for a member who has gone elsewhere',
  async (_whose, ask, leave, way) => {
    const { getUserMedia } = plugInCamera();
    startStream(standIn.world, named('jonas'));
    control.lag(ask, 60_000);
    await open(ask === 'hostStreamIoLive' ? '/discover' : '/home');
    for (const step of way) {
      await press(step);
      await pass(600);
    }
    await waitFor(() => expect(sent(ask)).toHaveLength(1));
    await screen.findByText('Connecting...');
    navigate('FeedbackScreen');
    control.clearFaults();
    await waitFor(() => expect(sent(leave)).toHaveLength(1));
    expect([routes(), getUserMedia.mock.calls]).toEqual([['FeedbackScreen'], []]);
    expect(screen.queryByText('Connecting...')).toBeNull();
  },
);

describe('a viewer', () => {
  afterEach(leaveSilently);

  test('comments, and keeps the text when that is refused', async () => {
    await watchJonas();
    control.fail('addLiveComment', 'Not now.', 1);
    await press('Add comment');
    const field = await screen.findByRole('textbox');
    await pass(600);
    await member.type(field, ' Hi ❤️ ');
    await press('Send');
    await screen.findByText('Not now.');
    await press('Send');
    await screen.findByText('Comment sent!');
    expect(sent('addLiveComment')[1]?.variables.comment).toBe('Hi :heart:');
    await nextPoll();
    await within(screen.getByTestId('live-comments')).findByText('Hi ❤️');
  });

  test('sends a gift with the last credits, and sees it pop up', async () => {
    named('maya').account.credits = 10;
    await watchJonas();
    await press('Send a Rose with 10 Credits');
    await choose('Send Rose + 10 Credits');
    await screen.findByText('Gift sent successfully!');
    await nextPoll();
    const popup = screen.getByTestId('gift-popup');
    await waitFor(() => expect(popup.childElementCount).toBe(1));
    await pass(3000);
    await waitFor(() => expect(popup.childElementCount).toBe(0));

    await press('Send a Rose with 10 Credits');
    await screen.findByText(/You currently have 0 credits/);
  });

  test.each([
    ['Live stream ended', () => stopStream(standIn.world, named('jonas'))],
    ['You are banned from the live stream', () => setBan(standIn.world, named('jonas'), named('maya'), true)],
  ])('is told "%s", leaves once, and keeps the screen above', async (text, happen) => {
    control.lag('leaveStreamIoLive', 60_000);
    await watchJonas();
    await press(/Current LIVE viewers/);
    happen();
    await nextPoll();
    await screen.findByText(text);
    await pass(MINUTE);
    expect([routes(), sent('leaveStreamIoLive').length, sent(POLL).length]).toEqual([
      ['LiveViewersScreen'],
      1,
      1,
    ]);
  });

  test('returns to the stream that is open, without a request', async () => {
    await watchJonas();
    await press(/Current LIVE viewers/);
    await joinFromCard('jonas');
    await waitFor(() => expect(routes()).toEqual(['StreamIoLiveScreen']));
    expect([sent('joinStreamIoLive').length, sent('leaveStreamIoLive').length]).toEqual([1, 0]);
  });

  test('is told of a failed connection, and can try again', async () => {
    await open();
    await screen.findByText('LIVE stream comments');
    navigate('StreamIoLiveScreen', { channel: 'none', token: 'unknown', isHost: false, username: 'jonas' });
    await screen.findByText('Could not connect to the live stream.');
    screen.getByText('Retry');
  });
});

describe('the comments of earlier streams', () => {
  test('offer what can be done about their writers', async () => {
    await open();
    await member.click(await screen.findByText('LIVE stream comments'));
    const [note] = await screen.findAllByText('Joined LIVE');
    if (note) await member.click(note);
    await choose('Report user');
    await waitFor(() => expect(routes()?.at(-1)).toBe('ReportScreen'));
  });

  test('are "none" only once the server has said so', async () => {
    control.fail('getLiveStreamComments', 'Not now.', 1);
    await open('/menu', 'jonas');
    await member.click(await screen.findByText('LIVE stream comments'));
    await screen.findByText('Not now.');
    expect(screen.queryByText('No comments yet')).toBeNull();
    await press('Retry');
    await screen.findByText('No comments yet');
  });
});

test('the strip waits for who is live, whom its reels would else make room for', async () => {
  control.lag('getLiveStreamingUsers', 60_000, 1);
  await open('/home');
  const strip = await screen.findByTestId('live-users');
  const promoted = () => sent('pagedReels').filter(({ variables }) => variables.feedType === 'PROMOTED');
  await waitFor(() => expect(promoted()).toHaveLength(1));
  await outlastRequests(PAGED_REELS);
  await pass(1000);
  expect(within(strip).queryByRole('button')).toBeNull();

  control.clearFaults();
  await within(strip).findAllByLabelText(/^LIVE: /);
  expect(within(strip).getAllByRole('button').length).toBeGreaterThan(2);
});

test('the strip follows the filter, keeps its members through a failure, and joins once at a double press', async () => {
  await open('/home');
  const tiles = () => screen.findAllByLabelText(/^LIVE: /);
  const before = await tiles();
  control.fail('getLiveStreamingUsers', 'Not now.', 1);
  stampFilter();
  await waitFor(() => expect(sent('getLiveStreamingUsers')).toHaveLength(2));
  await pass(1000);
  expect(await tiles()).toEqual(before);

  control.lag('joinStreamIoLive', 60_000);
  if (before[0]) await member.dblClick(before[0]);
  control.clearFaults();
  await screen.findByText('Send gift');
  expect(sent('joinStreamIoLive')).toHaveLength(1);
});

test('the strip goes on asking after a stream has covered it, so that a banned viewer sees the host go', async () => {
  const jonas = named('jonas');
  startStream(standIn.world, jonas);
  await open('/home');
  await member.click(await screen.findByLabelText(/^LIVE: jonas/i));
  await screen.findByText('Send gift');
  setBan(standIn.world, jonas, named('maya'), true);
  await nextPoll();
  await screen.findByText('You are banned from the live stream');
  await screen.findByLabelText(/^LIVE: jonas/i);

  stopStream(standIn.world, jonas);
  await pass(3 * MINUTE + 1000);
  await waitFor(() => expect(screen.queryByLabelText(/^LIVE: jonas/i)).toBeNull());
});
