import { relate, type Relation } from '@server/world/people/relations';
import { standIn } from '@test/bed';
import { press, record, startInMenu } from '@test/people';
import { act, screen, waitFor } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';

type Tie = [from: string, kind: Relation['kind'], to: string];

const ties = () => standIn.world.relations.filter(({ kind }) => kind !== 'visit');

function onlyRelations(...all: Tie[]) {
  standIn.world.relations = [];
  for (const [from, kind, to] of all) relate(standIn.world, record(from), kind, record(to));
}

const asks: Tie = ['maya', 'friendRequest', 'jonas'];
const isAsked: Tie = ['jonas', 'friendRequest', 'maya'];

test.each<[Parameters<typeof navigate>[0], string, Tie[], string, number]>([
  ['BlockedUsersScreen', 'Unblock', [['maya', 'block', 'jonas']], 'You have not blocked any users yet.', 0],
  [
    'FavoritesScreen',
    'Remove Favorite',
    [['maya', 'favorite', 'jonas']],
    'You do not have any favorites yet.',
    0,
  ],
  ['FriendsScreen', 'Remove Friend', [asks, isAsked], 'You do not have any friends yet.', 0],
  ['SentFriendsScreen', 'Cancel Request', [asks], 'You have not sent any friend requests yet.', 0],
  ['ReceivedFriendsScreen', 'Deny', [isAsked], 'You have not received any friend requests.', 0],
  ['ReceivedFriendsScreen', 'Accept', [isAsked], 'You have not received any friend requests.', 2],
])('on %s, "%s" takes the member off the list', async (route, action, before, emptyText, tiesAfter) => {
  onlyRelations(...before);
  await startInMenu();
  act(() => navigate(route));
  await press(/^Jonas/);
  await press(action);
  await screen.findByText(emptyText);
  expect(ties()).toHaveLength(tiesAfter);
});

test.each<[string, Tie]>([
  ['Profile Visitors', ['jonas', 'visit', 'maya']],
  ['People That You Follow', ['maya', 'follow', 'jonas']],
  ['Your Followers', ['jonas', 'follow', 'maya']],
])('the menu leads to "%s", where a tap opens the member', async (entry, tie) => {
  onlyRelations(tie);
  await startInMenu();
  await press(/^People$/);
  await press(entry);
  await press(/^Jonas/);
  await waitFor(() => expect(isModalOpen('UserModal')).toBe(true));
});

test('a failed load is not an empty list, and a failed action leaves the member there', async () => {
  onlyRelations(['maya', 'block', 'jonas']);
  standIn.control.fail('meBlocks', 'Not now.', 1);
  standIn.control.fail('removeBlock', 'Not now.');
  await startInMenu();
  act(() => navigate('BlockedUsersScreen'));
  await screen.findByText('Not now.');
  expect(screen.queryByText(/not blocked any/)).toBeNull();
  await press('Retry');
  await press(/^Jonas/);
  await press('Unblock');
  await screen.findByText('Failed to remove block.');
  expect(screen.getByText('Jonas').parentElement).toHaveTextContent(/^Jonas$/);
});
