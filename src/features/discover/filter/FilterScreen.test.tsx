import { answersDrawn, member, sent, standIn } from '@test/bed';
import { press, record, startInMenu } from '@test/people';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';
import { useFilter } from '@/core/stores/useFilter';
import { OPEN_FILTER } from './filterFields';

async function openFilter() {
  await startInMenu();
  act(() => navigate('FilterScreen'));
}

const step = async (thumb: string, key: string) =>
  fireEvent.keyDown(await screen.findByRole('slider', { name: thumb }), { key });
const lastSaved = () => sent('updateFilter').at(-1)?.variables.input;

test('Save sends the whole filter as it stands on the screen, and stamps the change', async () => {
  Object.assign(record('maya').filter, { distance: 250, minWeight: 60, maxWeight: null });
  await openFilter();
  await step('Distance', 'ArrowLeft');
  await step('Age: Minimum', 'ArrowRight');
  screen.getByText('19 - 65+');
  await member.click(within(screen.getByRole('group', { name: 'Gender' })).getByText('Man'));
  await press('Select: Zodiac');
  await press('Leo');
  await press('Save');

  await screen.findByText('Filter updated!');
  expect(lastSaved()).toEqual({ ...OPEN_FILTER, distance: 245, minAge: 19, zodiac: ['Leo'] });
  expect(useFilter.getState().filterDate).not.toBeNull();
});

test('Clear sends nothing by itself, and a refused save keeps the values', async () => {
  record('maya').filter.distance = 25;
  standIn.control.fail('updateFilter', 'Not now.', 1);
  await openFilter();
  await press('Clear');
  await answersDrawn();
  expect(sent('updateFilter')).toEqual([]);
  await press('Save');
  await screen.findByText('Not now.');
  screen.getByText('500+ km');
  expect([lastSaved(), useFilter.getState().filterDate]).toEqual([OPEN_FILTER, null]);
});

test('nothing can be saved over a filter that has not loaded', async () => {
  standIn.control.fail('meFilter', 'Not now.');
  await openFilter();
  await screen.findByText('Not now.');
  expect(screen.queryByRole('button', { name: /^(Save|Clear)$/ })).toBeNull();
  standIn.control.clearFaults();
  await press('Retry');
  await screen.findByRole('button', { name: 'Save' });
});

test('the notice of an empty list opens the filter, and counts it as it was saved', async () => {
  Object.assign(record('maya').filter, { minLength: 209 });
  await startInMenu();
  act(() => navigate('NearbyScreen'));
  await member.click(within(await screen.findByText(/You have 2 active filters/)).getByRole('button'));
  await step('Age: Maximum', 'ArrowLeft');
  await press('Save');
  await screen.findByText(/You have 3 active filters/);
});

test('both switches act at once, without a save', async () => {
  await openFilter();
  await member.click(await screen.findByRole('switch', { name: 'Safe search' }));
  expect(useFilter.getState()).toMatchObject({ safeSearch: false, filterDate: expect.any(String) });
  await member.click(screen.getByRole('switch', { name: 'Filter video reels' }));
  await waitFor(() => expect(record('maya').settings.filterReels).toBe(true));
  expect(sent('updateSettings').map(({ variables }) => variables)).toEqual([
    { settings: { filterReels: true } },
  ]);
});
