import { publishedReelsOf } from '@server/world/media/reels';
import { memberNamed } from '@server/world/members';
import { answersDrawn, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor, within } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack, navigationRef } from '@/core/navigation/routes';
import { getNotification } from '@/core/reminders/scheduledNotifications';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useFilter } from '@/core/stores/useFilter';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { attribution } from '@/device/telemetry/attribution';
import { HOUR, MINUTE } from '@/model/dates';

const { control } = standIn;
const maya = () => memberNamed(standIn.world, 'maya');
/** Without what the live strip asks. */
const feedsAsked = () =>
  sent('pagedReels')
    .filter(({ variables }) => variables.feedType !== 'PROMOTED')
    .map(({ variables }) => [variables.feedType, variables.safeSearch]);
const feedShows = () => screen.findByText('Videos For you');

async function openHome() {
  await signIn();
  renderApp('/home');
  await feedShows();
  await screen.findByTestId('spotlights');
}

function jonasReel() {
  const [reel] = publishedReelsOf(standIn.world, memberNamed(standIn.world, 'jonas'));
  if (!reel) throw new Error('Jonas needs a reel.');
  return reel;
}

// One page of reels: a test's list is always near its end.
beforeEach(() => {
  standIn.world.reels = [jonasReel()];
});

describe('the grid', () => {
  test('each feed starts afresh, says so when it is empty, and follows safe search', async () => {
    jonasReel().savedByIds = [];
    await openHome();
    await press('Bookmarked');
    await screen.findByText('No saved videos found');
    expect(screen.queryByTestId('reel-cell')).toBeNull();

    await press('All videos');
    await screen.findAllByTestId('reel-cell');
    useFilter.getState().setSafeSearch(false);
    await waitFor(() =>
      expect(feedsAsked()).toEqual([
        ['PUBLIC', true],
        ['SAVED', true],
        ['PUBLIC', true],
        ['PUBLIC', false],
      ]),
    );
  });

  test('a failed feed is no empty one, and can be asked again', async () => {
    control.fail('pagedReels', 'Not now.', 1);
    await openHome();
    await screen.findByText('Not now.');
    expect(screen.queryByText('No public videos found')).toBeNull();
    await member.click(screen.getByText('Retry'));
    await screen.findAllByTestId('reel-cell');
  });

  test('a press on the home tab reloads only a feed that has grown old', async () => {
    const pressHome = () => useUiStore.getState().setLastVideoFeedRefresh(new Date().toISOString());
    await openHome();
    await pass(9 * MINUTE);
    pressHome();
    await pass(2 * MINUTE);
    await answersDrawn();
    expect(feedsAsked()).toHaveLength(1);

    pressHome();
    await waitFor(() => expect(feedsAsked()).toHaveLength(2));
    await feedShows();
    await pass(MINUTE);
    await answersDrawn();
    expect(feedsAsked()).toHaveLength(2);
  });

  test('what is liked and saved in the player shows on its card and among the bookmarked', async () => {
    const reel = jonasReel();
    Object.assign(reel, { likedByIds: [], savedByIds: [] });
    await openHome();
    await member.click(within(await screen.findByTestId('reel-cell')).getByLabelText(/^Video by /));
    await press('Like');
    await press('Bookmark');
    await waitFor(() => expect(reel.savedByIds).toEqual([maya()._id]));
    goBack();
    await screen.findByLabelText('Likes: 1');
    expect(feedsAsked()).toHaveLength(1);

    await press('Bookmarked');
    await waitFor(() => expect(feedsAsked()).toHaveLength(2));
    await screen.findByLabelText('Likes: 1');
  });

  test('a member without a profile photo is asked for one', async () => {
    maya().profilePhotoUploadId = undefined;
    await openHome();
    await member.click(screen.getByText('Press here to upload'));
    expect(isModalOpen('PhotoModal')).toBe(true);
  });
});

test('the bell counts from the start, clears when it is pressed, and keeps nothing for the next member', async () => {
  await openHome();
  control.fail('viewAllNotifications', 'Not now.');
  await within(screen.getByTestId('bell')).findByText(/^[1-9]/);
  await press('Notifications');
  await waitFor(() => expect(sent('viewAllNotifications')).toHaveLength(1));
  expect(navigationRef.getCurrentRoute()?.name).toBe('NotifScreen');
  expect(useAuthStore.getState().notifBadge).toBe(0);
  expect(screen.queryByText('Not now.')).toBeNull();

  useAuthStore.getState().setNotifBadge(3);
  useAuthStore.getState().setAuthenticated(false);
  await waitFor(() => expect(useAuthStore.getState().notifBadge).toBe(0));
});

describe('the start', () => {
  test('a fresh device is shown the guide, asked for its theme and told of a newer version', async () => {
    control.setAppVersion('99.0.0');
    await signIn();
    renderApp('/home', { quietly: false });
    await screen.findByText('Hi maya, Welcome to Talvoren!');
    await waitFor(() => expect(isModalOpen('VersionUpdateModal')).toBe(true));
    expect(isModalOpen('ThemeModal')).toBe(true);
    expect(isModalOpen('SpotlightModal')).toBe(false);
    expect(useReviewStore.getState().lastCheckDate).not.toBeNull();
    expect(useOnboardingStore.getState().onboardingStarted).toBe(true);
    expect(useUiStore.getState().lastSpotlightModalOpen).toEqual(expect.any(String));
  });

  test('attribution learns the member, and the review clock keeps its date', async () => {
    const setUserId = jest.spyOn(attribution, 'setUserId');
    const lastCheckDate = '2020-01-01T00:00:00.000Z';
    useReviewStore.setState({ lastCheckDate });
    useAuthStore.setState({ allowTracking: true });
    await openHome();
    expect(setUserId.mock.calls).toEqual([[maya()._id]]);
    expect(useReviewStore.getState().lastCheckDate).toBe(lastCheckDate);
  });

  test('the wheel reminder goes when its push is off', async () => {
    maya().settings.notifications.dailySpinReminder = { push: false };
    await openHome();
    await waitFor(async () => expect(await getNotification('DailySpinReminder')).toBeUndefined());
  });

  test.each([
    { hours: 47, autoOpenPopularityModals: true, opens: false },
    { hours: 48, autoOpenPopularityModals: true, opens: true },
    { hours: 48, autoOpenPopularityModals: false, opens: false },
  ])('after the guide, the spotlight dialog: %j', async ({ hours, autoOpenPopularityModals, opens }) => {
    const lastSpotlightModalOpen = new Date(Date.now() - hours * HOUR).toISOString();
    useUiStore.setState({ lastSpotlightModalOpen, autoOpenPopularityModals });
    useOnboardingStore.setState({ finishedOnboarding: true });
    await openHome();
    expect(isModalOpen('SpotlightModal')).toBe(opens);
  });
});
