import { memberNamed } from '@server/world/members';
import { member, renderApp, renderView, signIn, standIn } from '@test/bed';
import { screen } from '@testing-library/react';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { MatchScoreFigure } from './figures';

const maya = () => memberNamed(standIn.world, 'maya');

beforeEach(() => signIn());
afterEach(() => jest.restoreAllMocks());

test("shows the member's name, age and online dot", async () => {
  renderApp();
  await screen.findByText(/^Maya Lindgren, \d\d$/);
  expect(screen.getByRole('img', { name: 'Online' })).toBeVisible();
});

test("leaves out an administrator's age, and the dot of a member who hides it", async () => {
  maya().admin = true;
  maya().settings.showOnlineStatus = false;
  renderApp();
  await screen.findByText('Maya Lindgren');
  expect(screen.queryByRole('img', { name: 'Online' })).toBeNull();
});

test('a press is tracked for the member, and opens its screen', async () => {
  const track = jest.spyOn(productAnalytics, 'track');
  const setUserId = jest.spyOn(productAnalytics, 'setUserId');
  renderApp();
  await screen.findByText(/^Maya/);
  await member.click(screen.getByRole('button', { name: 'Settings' }));

  await screen.findByText('User Interface');
  expect(track).toHaveBeenCalledWith('menu_press_settings', {});
  expect(setUserId).toHaveBeenLastCalledWith(maya()._id);
});

test('a member who could not be loaded can still sign out', async () => {
  standIn.control.fail('me', 'Out of order.');
  renderApp();
  await member.click(await screen.findByText('Log Out'));
  await screen.findByText('Do you really want to log out? You can always log back in.');
});

test('the match score shows only while the profile photo is approved', async () => {
  const client = renderView(<MatchScoreFigure />);
  await screen.findByText(String(maya().matchScore));

  for (const photo of standIn.world.photos) photo.approved = false;
  await client.refetchQueries({ include: 'active' });
  await screen.findByText('N/A');
});
