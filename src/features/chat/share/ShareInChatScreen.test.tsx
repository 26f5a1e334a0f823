import { memberNamed } from '@server/world/members';
import { relate } from '@server/world/people/relations';
import { member, renderApp, sent, signIn, standIn } from '@test/bed';
import { act, screen, waitFor } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';

const contact = (name: string) => screen.findByRole('checkbox', { name: new RegExp(name) });
const sharedWith = () =>
  standIn.world.messages
    .filter(({ text }) => text === '@photo:abc')
    .map(({ chatId }) => standIn.world.chats.find(({ _id }) => _id === chatId)?.memberIds);
const chatsWith = (...names: string[]) =>
  names.map((name) => expect.arrayContaining([memberNamed(standIn.world, name)._id]));

beforeEach(async () => {
  await signIn();
  renderApp();
  await screen.findByText('Log Out');
  act(() => navigate('ShareInChatScreen', { shortCode: '@photo:abc' }));
});

test('the code goes to the chosen chats, in the order of the choice', async () => {
  await contact('Jonas');
  expect(screen.getByRole('button', { name: 'Share' }).getAttribute('aria-disabled')).toBe('true');
  for (const name of ['Anton', 'Mateo', 'Jonas', 'Mateo']) await member.click(await contact(name));
  await member.click(screen.getByText('Share'));
  await screen.findByText('Shared successfully!');
  expect(sharedWith()).toEqual(chatsWith('anton', 'jonas'));
  await waitFor(() => expect(screen.queryAllByRole('checkbox')).toEqual([]));
});

test('a failure is told, and only its chat stays chosen', async () => {
  const { world } = standIn;
  for (const name of ['Anton', 'Jonas']) await member.click(await contact(name));
  relate(world, memberNamed(world, 'anton'), 'block', memberNamed(world, 'maya'));
  await member.click(screen.getByText('Share'));
  await screen.findByText('This chat is blocked.');
  await waitFor(() => expect(screen.getByRole('checkbox', { checked: true }).textContent).toMatch('Anton'));
  expect(sent('sendMessageToChat')).toHaveLength(2);
  expect(sharedWith()).toEqual(chatsWith('jonas'));
  expect(screen.queryByText('Shared successfully!')).toBeNull();
});
