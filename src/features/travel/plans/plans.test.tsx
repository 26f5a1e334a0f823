import { memberNamed } from '@server/world/members';
import { member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { searchAndPick } from '@test/places';
import { screen, waitFor } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/routes';
import { flatDate, formatDays, onDay } from '@/model/dates';
import { isPast } from './destination';

const { control } = standIn;
const reach = (name: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

/** A dialog takes no press in its first half second. */
async function pressInDialog(text: string) {
  const button = await screen.findByText(text);
  await pass(500);
  await member.click(button);
}

async function openPlans(username: string, plan?: RegExp) {
  await signIn(username);
  renderApp();
  await member.click(await screen.findByText('Travel Plans'));
  if (plan) await press(plan);
}

test.each([
  ['2025-12-17T08:00', '2025-12-17T23:00', 'December 17'],
  ['2025-12-30T23:00', '2026-01-02T01:00', 'December 30 - January 2'],
  [null, '2026-01-02T01:00', 'January 2'],
])('from %s to %s reads "%s"', (fromDate, toDate, text) =>
  expect(formatDays({ fromDate, toDate })).toBe(text),
);

test('a picked day keeps the time of day, also from a longer month', () =>
  expect(onDay(new Date(2026, 0, 31, 15), new Date(2026, 1, 3))).toEqual(new Date(2026, 1, 3, 15)));

test('a plan is past when its last day has ended', () => {
  const today = flatDate(Date.now());
  expect(isPast({ toDate: today.toISOString() })).toBe(false);
  expect(isPast({ toDate: new Date(today.getTime() - 1).toISOString() })).toBe(true);
});

test('a first plan needs a place, outlasts a refusal, and then stands in the list', async () => {
  await openPlans('morgan');
  await press('Add your first destination');
  expect((await screen.findByRole('button', { name: 'Create' })).getAttribute('aria-disabled')).toBe('true');
  await member.type(screen.getByLabelText('Notes about this travel plan?'), ' Tips? ');
  await press('public');
  await pressInDialog('matches');
  await pass(500);
  await press(/Select location/);
  await screen.findByPlaceholderText('Select destination (In English only)');
  await pass(500);
  await searchAndPick('Lisb', 'Lisbon, Lisbon Portugal');
  await press('Save');

  control.fail('addDestination', 'Not now.', 1);
  await press('Create');
  await screen.findByText('Not now.');
  await press('Create');
  await screen.findByText('[matches]');
  await reach('TravelPlanScreen');
  expect(sent('addDestination')[1]?.variables).toMatchObject({
    input: {
      location: { city: 'Lisbon', geo: { type: 'Point', coordinates: [-9.14, 38.72] } },
      description: ' Tips? ',
      audience: 'MATCHES',
      push: true,
      email: false,
    },
  });
});

test("the editor leads back to the list, and keeps what wasn't changed", async () => {
  await openPlans('jonas', /^Berlin/);
  await screen.findByText('E-mail notifications are on');
  const jonas = memberNamed(standIn.world, 'jonas');
  const plan = standIn.world.destinations.find(({ userId, email }) => userId === jonas._id && email);
  const { fromDate, toDate, description } = plan ?? {};
  await press('Edit');
  await pass(500);
  await screen.findByDisplayValue(/at home ❤/);
  await member.click(screen.getByRole('switch', { name: /^Receive email/ }));
  await press('Save');
  await reach('TravelPlanScreen');
  expect(plan).toMatchObject({ fromDate, toDate, description, email: false, push: true });
  expect(plan?.location.geo?.coordinates).toEqual([13.41, 52.52]);
});

test('a plan without a position opens no map, and goes only when the server agrees', async () => {
  await openPlans('jonas', /^Somewhere, , Italy/);
  await press('Open map');
  await screen.findByText('Destination has invalid location.');

  control.fail('removeDestination', 'Not now.', 1);
  await press('Delete');
  await pressInDialog('Confirm');
  await screen.findByText('Not now.');
  await reach('DestinationScreen');
  await press('Delete');
  await pressInDialog('Confirm');
  await reach('TravelPlanScreen');
  await screen.findByRole('button', { name: /^Berlin/ });
  await waitFor(() => expect(screen.queryByText('Somewhere, , Italy')).toBeNull());
});

test('a failed list of visitors is not taken for an empty one', async () => {
  control.fail('peopleVisitingDestination', 'Not now.', 1);
  await openPlans('jonas', /^Longyearbyen/);
  await press(/^Members visiting/);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByText('No visiting members found')).toBeNull();
  await member.click(retry);
  await screen.findByText('No visiting members found');
});
