import { memberNamed } from '@server/world/members';
import { adLoaded, findAd, queryAd } from '@test/ads';
import { allowBanners, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { mapMoves } from '@test/mapDouble';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack, navigationRef } from '@/core/navigation/routes';
import { getNotification } from '@/core/reminders/scheduledNotifications';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { setAdTrackingConsent } from '@/core/telemetry/useAdConsent';

const { control } = standIn;
const maya = () => memberNamed(standIn.world, 'maya');
const field = () => screen.getByLabelText('Write a flirt message...');
const write = (value: string) => fireEvent.change(field(), { target: { value } });
const spansAndTimes = () => mapMoves.mock.calls.map(([{ latitudeDelta }, time]) => [latitudeDelta, time]);
const routes = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name }) => name)
    .slice(1);

async function open() {
  mapMoves.mockClear();
  await signIn();
  renderApp('/snapflirt');
}

async function search() {
  await screen.findByText('Tap to search');
  await pass(500);
  await press(/Tap to search/);
  await pass(3000);
}

async function compose() {
  await search();
  await press('Send Snap Flirt');
  write('Hello there 😉');
}

afterEach(() => jest.restoreAllMocks());

test('a search zooms out and flies to a member, whose marker opens their card', async () => {
  await open();
  await search();
  await screen.findByText('Yay! Found');
  await pass(500);
  expect(spansAndTimes()).toEqual([
    [5, 1000],
    [100, 1000],
    [5, 2000],
  ]);

  await press(/^Map: (?!maya)/);
  expect(isModalOpen('UserModal')).toBe(true);
});

test('an ad follows the flight when the draw is below 0.7', async () => {
  control.setAds('on');
  await open();
  await screen.findByText('Tap to search');
  await setAdTrackingConsent(true);
  await adLoaded();
  const draw = jest.spyOn(Math, 'random').mockReturnValue(0.7);
  await search();
  await screen.findByText('Yay! Found');
  await pass(1500);
  expect(queryAd()).toBeNull();

  draw.mockReturnValue(0.69);
  await press('Next');
  await pass(3000);
  await screen.findByText('Yay! Found');
  await pass(1500);
  await findAd();
});

test('a failed search is told, and can be tried again', async () => {
  control.fail('getSnapFlirt', 'Nobody home.');
  await open();
  await search();
  await screen.findByText('Nobody home.');
  await screen.findByText('Tap to search');
});

test('the text is limited, suggested, kept after a refusal and sent as typed', async () => {
  await open();
  await compose();
  write('123456789');
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
  write(`${'a'.repeat(149)}😉`);
  await screen.findByText('149/150');
  await press('Let AI suggest');
  await waitFor(() => expect(field()).toHaveDisplayValue(/^Hi .* over\?$/));

  write('Hello there 😉');
  control.fail('sendSnapFlirt', 'Not now.', 1);
  await press('Send');
  await screen.findByText('Not now.');
  await press('Send');
  await screen.findByText(/Snap Flirt sent!/);
  await screen.findByText('2 Snaps!');
  expect(sent('sendSnapFlirt').map(({ variables }) => variables.message)).toEqual([
    'Hello there 😉',
    'Hello there 😉',
  ]);

  useReviewStore.setState({ lastCheckDate: undefined });
  await pass(1000);
  expect(useReviewStore.getState().lastCheckDate).toBeTruthy();
});

test('the last one counts though its answer is lost, sets the reminder, and a purchase brings the search back', async () => {
  control.setSnapFlirts('maya', 1);
  control.loseAnswer('sendSnapFlirt', 1);
  await open();
  await compose();
  await press('Send');
  await screen.findByText(/Snap Flirt sent!/);
  await screen.findByText('No more snaps today');
  expect(await screen.findByRole('timer')).toHaveTextContent(/^21:59:/);
  expect(await getNotification('NewSnapsAvailable')).toBeDefined();

  await press('Purchase Snap Flirts');
  await pass(500);
  await press('Buy 1 Snap Flirts');
  await screen.findByText('1 Snaps!');
});

test('a send counts also when the popup was closed before its answer', async () => {
  await open();
  await compose();
  control.lag('sendSnapFlirt', 60_000);
  await press('Send');
  fireEvent.click(screen.getAllByRole('button', { name: 'Close' }).at(-1) ?? field());
  control.clearFaults();
  await screen.findByText('2 Snaps!');
  expect(screen.queryByText(/Snap Flirt sent!/)).toBeNull();
});

test.each([
  ['No location set', () => (maya().profile.location = undefined)],
  ['You need to set a profile photo to use Snap Flirt.', () => (maya().profilePhotoUploadId = undefined)],
  ['Not now.', () => control.fail('me', 'Not now.')],
])('"%s" stands in the place of the map', async (text, arrange) => {
  arrange();
  await open();
  await screen.findByText(text);
  expect(screen.queryByRole('group', { name: 'Map' })).toBeNull();
});

test("the challenge's notice outlasts the screen", async () => {
  allowBanners();
  await open();
  await screen.findByText(/Press for more info/);
  goBack();
  await waitFor(() => expect(routes()).toEqual([]));
  expect(screen.getByText(/Press for more info/)).toBeVisible();
});

test('the banner leads to the challenge, whose button returns to the one map', async () => {
  control.setStreak('maya', 'snapFlirt', 2, 1);
  allowBanners();
  await open();
  await member.click(await screen.findByText('You have 5 days left! Press for more info.'));
  await screen.findByText('5');
  await screen.findByText(/^A Spotlight will give/);
  await press('Send Snap Flirt now!');
  await waitFor(() => expect(routes()).toEqual(['SnapFlirtScreen']));

  control.setStreak('maya', 'snapFlirt', 3, 0);
  await press('7 days Snap Flirt challenge');
  await screen.findByText('Great work! You have sent a Snap Flirt today!');
});
