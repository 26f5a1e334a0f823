import { chatBetween } from '@server/world/chats/chats';
import { memberNamed } from '@server/world/members';
import { allowBanners, pass, press, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import * as routes from '@/core/navigation/routes';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { type AppNotif, AppNotifType } from './appNotif';
import { AppNotifications } from './AppNotifications';
import { addNotifications } from './queue';
import { useAppNotifStore } from './useAppNotifStore';

const maya = () => memberNamed(standIn.world, 'maya');
const queuedIds = () => useAppNotifStore.getState().notifications.map(({ id }) => id);

const entry = (
  id: string,
  type: AppNotifType = AppNotifType.Generic,
  more?: Partial<AppNotif>,
): AppNotif => ({
  id,
  type,
  title: id,
  message: '',
  payload: '',
  ...more,
});

async function show(list: AppNotif[], username = 'maya') {
  allowBanners();
  await signIn(username);
  addNotifications(maya()._id, list);
  renderView(<AppNotifications />);
}

/** Answers the dialog, which takes no press at first, and acts once it has closed. */
async function answer(name: string) {
  await screen.findByRole('button', { name });
  await pass(500);
  await press(name);
  await pass(400);
}

afterEach(() => jest.restoreAllMocks());

test('banners come one at a time, each with its full time; one without a timer waits for its tap', async () => {
  const timed = (id: string) => entry(id, AppNotifType.SnapFlirtChallenge, { timer: 6000 });
  await show([timed('first'), timed('second'), entry('third')]);
  await screen.findByText('first');
  expect(screen.queryByText('second')).toBeNull();

  await pass(6000);
  await screen.findByText('second');
  await pass(4000);
  addNotifications(maya()._id, [entry('third', AppNotifType.Generic, { title: 'renamed' })]);
  expect(queuedIds()).toEqual(['second', 'third']);
  await pass(2000);
  await screen.findByText('renamed');

  await pass(60_000);
  await press('renamed');
  expect(queuedIds()).toEqual([]);
});

test('they wait while the onboarding guide is under way', async () => {
  useOnboardingStore.getState().setOnboardingStarted(true);
  await show([entry('waiting', AppNotifType.Generic, { timer: 6000 })]);
  await waitFor(() => expect(sent('me')).toHaveLength(1));
  await pass(10_000);
  expect(screen.queryByText('waiting')).toBeNull();

  useOnboardingStore.getState().setOnboardingSkipped(true);
  await screen.findByText('waiting');
});

test("another member's queue is dropped", async () => {
  await show([entry('hers')], 'morgan');
  await waitFor(() => expect(queuedIds()).toEqual([]));
  expect(screen.queryByText('hers')).toBeNull();
});

test.each([
  ['UnhandledMatches', 'unhandled_matches_notification_tapped', ['ListPeopleScreen']],
  ['ReelChallenge', 'reel_challenge_notification_tapped', ['ReelChallengeScreen']],
  ['SnapFlirtChallenge', 'snap_flirt_challenge_notification_tapped', ['SnapFlirtChallenge']],
  ['MatchingInfo', 'matching_info_notification_tapped', []],
] as const)('a tap on %s closes it, records %s and opens %j', async (kind, event, opened) => {
  const track = jest.spyOn(productAnalytics, 'track');
  const navigate = jest.spyOn(routes, 'navigate').mockImplementation(() => {});
  await show([entry('banner', AppNotifType[kind])]);
  await press('banner');
  expect(queuedIds()).toEqual([]);
  expect(track).toHaveBeenCalledWith(event, undefined);
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(opened);
});

test.each([
  ['Turn off', false],
  ['Keep on', true],
])('the cross asks, and "%s" leaves the switch %s', async (choice, on) => {
  await show([entry('reward', AppNotifType.DailyReward)]);
  await press('Close notification');
  await answer(choice);
  expect([queuedIds(), useAppNotifStore.getState().showDailyRewardNotif]).toEqual([[], on]);
});

test('skipping the guide from its reminder ends it, here and on the server', async () => {
  await show([entry('guide', AppNotifType.OnboardingReminder)]);
  await press('guide');
  await answer('Skip');
  await waitFor(() =>
    expect(sent('setOnboardingStatus')).toMatchObject([{ variables: { status: 'skipped' } }]),
  );
  expect(useOnboardingStore.getState().finishedOnboarding).toBe(true);
});

describe("a chat's unlock", () => {
  async function pressWith(credits: number) {
    maya().account.credits = credits;
    const chat = chatBetween(standIn.world, maya(), memberNamed(standIn.world, 'morgan'));
    await show([entry('unlock-chat', AppNotifType.UnlockChat, { payload: chat._id })]);
    await press(/Unable to receive reply/);
    return chat;
  }

  test('with 299 credits the press only closes the banner', async () => {
    await pressWith(299);
    expect(queuedIds()).toEqual([]);
    expect(screen.queryByText('Unlock chat')).toBeNull();
  });

  test('a refusal is told and keeps the banner; the next try pays and closes it', async () => {
    standIn.control.fail('unlockChat', 'Not now.', 1);
    const chat = await pressWith(300);
    await answer('Unlock chat');
    await screen.findByText('Not now.');

    await press(/Unable to receive reply/);
    await answer('Unlock chat');
    await screen.findByText('Chat unlocked.');
    expect([chat.unlocked, maya().account.credits, queuedIds()]).toEqual([true, 0, []]);
  });
});
