import { answersDrawn, member, sent, standIn } from '@test/bed';
import { press, startInMenu } from '@test/people';
import { act, screen, waitFor } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';

const asked = () => sent('searchUsers').map(({ variables }) => variables.regex);

async function searchFor(text: string) {
  const field = await screen.findByRole('textbox', { name: 'Search People' });
  await member.clear(field);
  await member.type(field, `${text}{Enter}`);
}

beforeEach(async () => {
  await startInMenu();
  act(() => navigate('SearchScreen', { query: '' }));
});

test('a text is sent once, with nothing in it taken for a pattern; an empty one never', async () => {
  await press('Search');
  await searchFor(' jonas');
  await screen.findByText('Jonas');
  await press('Search');
  await searchFor('(');
  await waitFor(() => expect(screen.queryByText('Jonas')).toBeNull());
  await searchFor(' jonas');
  await screen.findByText('Jonas');
  expect(asked()).toEqual([' jonas', '\\(', ' jonas']);
});

test('a failed search is told, keeps the earlier members and can be sent again', async () => {
  await searchFor('jonas');
  await screen.findByText('Jonas');
  standIn.control.fail('searchUsers', 'Not now.', 1);
  await searchFor('valentin');
  await screen.findByText('Not now.');
  screen.getByText('Jonas');
  await press('Search');
  await screen.findAllByText('Valentin');
});

test('a late answer for an older text is dropped', async () => {
  standIn.control.lag('searchUsers', 60_000, 1);
  await searchFor('valentin');
  await waitFor(() => expect(asked()).toEqual(['valentin']));
  await searchFor('jonas');
  await screen.findByText('Jonas');
  standIn.control.clearFaults();
  await answersDrawn();
  expect(screen.queryByText('Valentin')).toBeNull();
});
