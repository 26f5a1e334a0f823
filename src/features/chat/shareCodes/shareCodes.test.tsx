import { memberNamed } from '@server/world/members';
import { member, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { isModalOpen, openModal, useDialogs } from '@/core/navigation/dialogs';
import { ShareBubble } from './ShareBubble';
import { getCustomMessageText, messageIsCustom } from './shareCodes';

const { control, world } = standIn;
const ASKING = 'ConfirmPrivateMediaAccessModal';

beforeEach(() => signIn());

test.each(['@USER:jonas', ' @user:jonas', 'See @user:jonas', '@user'])('"%s" is plain text', (text) => {
  expect([messageIsCustom(text), getCustomMessageText(text)]).toEqual([false, text]);
});

test.each([
  ['@photo:abc:def', false, [{ name: 'ImageViewUploadModal', params: { uploadId: 'abc' } }]],
  ['@user:robin', true, [{ name: 'UserModal', params: { username: 'robin', allowChat: true, photo: null } }]],
  ['@request_private_media:jonas', false, [{ name: ASKING, params: { username: 'jonas' } }]],
  ['@request_private_media:robin', false, []],
  ['@request_private_media:jonas', true, []],
  ['@group:g1', false, []],
])('a press on %s from Jonas (own: %s)', async (text, own, dialogs) => {
  renderView(<ShareBubble text={text} sent={own} senderUsername="jonas" />);
  await member.click(await screen.findByText('Press to view'));
  expect(useDialogs.getState()).toMatchObject(dialogs);
});

test('access is granted once the asker is known and the server agrees, and is then announced', async () => {
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });
  control.fail('user', 'Not found just now.', 1);
  control.fail('addPrivatePhotoAccess', 'Not now.', 1);
  renderView(null);
  openModal(ASKING, { username: 'robin' });
  await screen.findByText('Not found just now.');
  expect(confirm()).toBeDisabled();

  await member.click(screen.getByText('Retry'));
  await waitFor(() => expect(confirm()).toBeEnabled());
  await member.click(confirm());
  await screen.findByText('Not now.');
  expect([isModalOpen(ASKING), sent('sendMessageToUser')]).toEqual([true, []]);

  await member.click(confirm());
  await waitFor(() => expect(isModalOpen(ASKING)).toBe(false));
  const args = { userId: memberNamed(world, 'robin')._id, text: '@private_media:maya' };
  await waitFor(() => expect(sent('sendMessageToUser')).toMatchObject([{ variables: { args } }]));
});
