import { memberNamed } from '@server/world/members';
import { type NewNotification, notify } from '@server/world/notifications/notifications';
import { member, pass, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import * as dialogs from '@/core/navigation/dialogs';
import * as routes from '@/core/navigation/routes';

const jonas = () => memberNamed(standIn.world, 'jonas');
const unread = () => screen.queryAllByRole('img', { name: 'Unread' });

function openListOf(...notifications: Partial<NewNotification>[]) {
  const { world } = standIn;
  world.notifications = [];
  for (const details of notifications) {
    notify(world, memberNamed(world, 'maya'), { type: 'STANDARD', message: 'Hello', ...details });
  }
  renderApp('/user/1');
}

beforeEach(() => signIn());
afterEach(() => jest.restoreAllMocks());

test('each type has its own words; a message is not listed, and a broken one spoils no other', async () => {
  const userId = jonas()._id;
  const messageReaction = { messageId: '1', reaction: ':fire:' };
  openListOf(
    { type: 'MESSAGE_REACTION', userId, messageReaction },
    { type: 'PRIVATE_PHOTOS_ACCESS', userId },
    { type: 'GIFT', title: 'A gift', message: 'For you' },
    { type: 'MESSAGE', userId, message: 'Unlisted' },
    { type: 'MESSAGE_REACTION', userId },
    { type: 'PRIVATE_PHOTOS_ACCESS' },
  );
  for (const text of [
    'Jonas reacted 🔥 to your message.',
    'Jonas granted you access to private photos!',
    'A gift',
    'For you',
    'Missing messageReaction in notification error.',
    'Missing user in notification error.',
  ]) {
    await screen.findByText(text);
  }
  expect(screen.getAllByText(/^Jonas .+, \d\d \[jonas\]$/)).toHaveLength(2);
  expect(screen.queryByText('Unlisted')).toBeNull();
});

test('a press marks that one as read, unless the server refuses', async () => {
  standIn.control.fail('readNotification', 'Not now.', 1);
  openListOf({ message: 'First' }, { message: 'Second' });
  await member.click(await screen.findByText('First'));
  await waitFor(() => expect(sent('readNotification')).toHaveLength(1));
  await member.click(screen.getByText('Second'));
  await screen.findByRole('img', { name: 'Read' });
  expect(unread()).toHaveLength(1);
  expect(screen.queryByText('Not now.')).toBeNull();
  expect(sent('notifications')).toHaveLength(1);
});

test('a path closes the list and then opens its screen', async () => {
  const navigate = jest.spyOn(routes, 'navigate').mockImplementation();
  openListOf({ actionUrl: '/user-reels/42' });
  await member.click(await screen.findByText('Hello'));
  await pass(200);
  expect(navigate.mock.calls).toEqual([['ReelsScreen', { userId: '42', feedType: 'USER', index: 0 }]]);
  await waitFor(() => expect(screen.queryByText('Hello')).toBeNull());
});

test("a member's card opens above the list, and only with a username", async () => {
  const openModal = jest.spyOn(dialogs, 'openModal').mockImplementation();
  openListOf({ message: 'Nobody', actionUrl: '/user/' }, { actionUrl: '/user/jonas' });
  await member.click(await screen.findByText('Nobody'));
  await member.click(screen.getByText('Hello'));
  expect(openModal.mock.calls).toMatchObject([
    ['UserModal', { username: 'jonas', meUsername: 'maya', photo: null }],
  ]);
  expect(screen.getByText('Hello')).toBeVisible();
});

test('"Mark all as read" tells a refusal, and then marks every item', async () => {
  standIn.control.fail('readAllNotifications', 'Not now.', 1);
  openListOf({}, {}, {});
  await waitFor(() => expect(unread()).toHaveLength(3));
  await member.click(screen.getByRole('button', { name: 'Mark all as read' }));
  await screen.findByText('Not now.');

  await member.click(screen.getByRole('button', { name: 'Options' }));
  const option = await screen.findByText('Mark all as read');
  await pass(500);
  await member.click(option);
  await waitFor(() => expect(screen.getAllByRole('img', { name: 'Read' })).toHaveLength(3));
});

test('a failed load says so, and can be tried again', async () => {
  standIn.control.fail('notifications', 'Out of order.', 1);
  openListOf({});
  await screen.findByText('Out of order.');
  await member.click(screen.getByText('Retry'));
  await screen.findByText('Hello');
});
