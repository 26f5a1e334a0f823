import { member, renderView, sent, signIn, standIn } from '@test/bed';
import { press, record, startInMenu } from '@test/people';
import { act, screen, waitFor, within } from '@testing-library/react';
import { openArea } from '@/core/navigation/areas';
import { navigate, navigationRef } from '@/core/navigation/routes';
import { stampFilter } from '@/core/stores/useFilter';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { PromotedReelsScroll } from './reels/PromotedReelsScroll';

const track = jest.spyOn(productAnalytics, 'track');
const events = () => track.mock.calls.map(([event]) => event);
const variablesOf = (operation: string) => sent(operation).map(({ variables }) => variables);

async function open(name: 'DiscoverMembersScreen' | 'DiscoverZodiacScreen' | 'VipLoungeScreen') {
  await startInMenu();
  act(() => navigate(name));
}

async function openDiscover() {
  await startInMenu();
  act(() => openArea('discover'));
  await screen.findByTestId('reels-strip');
}

async function pressHints() {
  const aries = (await screen.findAllByTestId('discover-card')).find((card) =>
    within(card).queryByText('Aries'),
  );
  await member.click(within(aries ?? document.body).getByRole('button', { name: 'AI Hints' }));
}

test('a list card opens its list with its own value', async () => {
  await open('DiscoverMembersScreen');
  await press(/Seeking Friends/);
  await waitFor(() =>
    expect(variablesOf('peopleSeeking')).toEqual([{ page: 1, limit: 75, hereTo: 'FRIENDSHIP' }]),
  );
  expect(events()).toContain('discover_peopleSeeking_pressed');
});

test('a mood is set, kept when its change is refused, and removed by choosing it again', async () => {
  record('maya').mood = undefined;
  await openDiscover();
  const mood = screen.getByRole('button', { name: 'How are you feeling?' });
  async function choose(emoji: string, told: string) {
    await member.click(mood);
    await press(emoji);
    await screen.findByText(told);
  }

  await choose('😢', 'You changed your mood to 😢');
  standIn.control.fail('setMood', 'Not now.', 1);
  await choose('😘', 'Not now.');
  expect(mood).toHaveTextContent('😢');
  await choose('😢', 'You removed your mood.');
  expect(mood).toHaveTextContent('😄');
  expect(events()).toEqual(expect.arrayContaining(['mood_changed', 'mood_removed']));
});

test('the reels strip follows the filter, and who has no photo is asked for one', async () => {
  record('maya').profilePhotoUploadId = undefined;
  await openDiscover();
  await waitFor(() => expect(variablesOf('pagedReels')).toMatchObject([{ limit: 10, feedType: 'PROMOTED' }]));
  await screen.findByRole('button', { name: /You need to upload a profile photo/ });
  act(stampFilter);
  await waitFor(() => expect(sent('pagedReels')).toHaveLength(2));
});

test('hints need an own sign, and a sign that the birth date denies is pointed out', async () => {
  Object.assign(record('maya').profile, { zodiac: 'UNDISCLOSED', birthDate: new Date(1995, 3, 25, 12) });
  await open('DiscoverZodiacScreen');
  await screen.findByText("You haven't set your zodiac yet");
  await pressHints();
  await screen.findByText('Please select your zodiac sign first.');

  await press('Set your zodiac');
  await member.click(await within(await screen.findByRole('dialog')).findByText('Aries'));
  await screen.findByText('Your birth date suggest that your zodiac is Taurus');
  screen.getByRole('button', { name: /^Aries\s*Your zodiac$/ });
});

test("the hints are for the card's sign, open no list, and can be asked again", async () => {
  record('maya').profile.zodiac = 'Leo';
  standIn.control.fail('analyzeZodiac', 'Not now.', 1);
  await open('DiscoverZodiacScreen');
  await screen.findByText('Your selected zodiac is Leo');
  await pressHints();
  await press('Retry');
  await screen.findByText(/^Leo meets Aries/);
  expect(navigationRef.getCurrentRoute()?.name).toBe('DiscoverZodiacScreen');
});

test("the lounge's switch sends its one flag, and stays where it was put when that is refused", async () => {
  standIn.control.fail('updateSettings', 'Not now.', 1);
  Object.assign(record('maya').settings.notifications, { signupNotifications: { push: true } });
  await open('VipLoungeScreen');
  await member.click(await screen.findByRole('switch', { checked: true }));
  await screen.findByText('Not now.');
  expect(variablesOf('updateSettings')).toEqual([
    { settings: { notifications: { signupNotifications: { push: false } } } },
  ]);
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('without promoted reels the ring strip is all invitations', async () => {
  standIn.control.thin('promotedReels');
  await signIn();
  renderView(<PromotedReelsScroll />);
  await screen.findAllByRole('button', { name: 'Add' });
  screen.getByRole('button', { name: 'My Video Reels' });
});

test('a promoted reel is a ring that bears the name of its owner', async () => {
  await signIn();
  renderView(<PromotedReelsScroll />);
  await screen.findByRole('button', { name: 'My Video Reels' });
  const [first] = await screen.findAllByRole('button');
  expect(record(first?.getAttribute('aria-label') ?? '')).toBeDefined();
  expect(first?.querySelector('img')).not.toBeNull();
});
