import { member, pass, passUntilSent, press, renderView, sent, signIn, standIn } from '@test/bed';
import { chatWith, openChat } from '@test/chats';
import { willPick } from '@test/picks';
import { screen, waitFor } from '@testing-library/react';
import type { MessageAttachment } from '@/api/types';
import { isModalOpen, openModal, useDialogs } from '@/core/navigation/dialogs';
import { useBlurImagesStore } from '@/core/stores/useBlurImagesStore';
import { AttachmentThumbnail } from './AttachmentThumbnail';

jest.mock('@/device/media/mediaPicker');

const photo: MessageAttachment = {
  contentType: 'image/png',
  url: 'http://127.0.0.1/full.png',
  thumbnailUrl: 'http://127.0.0.1/small.png',
  blurhash: null,
  uploadId: 'u1',
  uploadComplete: true,
  expired: false,
  deleted: false,
};

const thumbnail = () => document.querySelector('img[src$="small.png"]');

async function showTile(change: Partial<MessageAttachment>, own = false) {
  await signIn();
  renderView(<AttachmentThumbnail attachment={{ ...photo, ...change }} messageId="m1" sent={own} />);
}

test.each([
  ['image/png', 'Photo', { name: 'ImageViewModal', params: { imageUrl: photo.url } }],
  ['video/mp4', 'Video', { name: 'VideoURLModal', params: { videoUrl: photo.url } }],
])(
  'a received %s is not loaded until one press reveals it; the next opens it',
  async (contentType, name, viewer) => {
    await showTile({ contentType });
    const hint = await screen.findByText('Press to view');
    expect(thumbnail()).toBeNull();
    await member.click(hint);
    expect(thumbnail()).not.toBeNull();
    expect(useDialogs.getState()).toEqual([]);
    await member.click(screen.getByRole('button', { name }));
    expect(useDialogs.getState()).toMatchObject([viewer]);
  },
);

test.each([
  ['an own photo', true, true],
  ['a received one, with blurring off,', false, false],
])('%s shows at once', async (_, own, blurring) => {
  useBlurImagesStore.getState().setBlurImages(blurring);
  await showTile({}, own);
  await waitFor(() => expect(thumbnail()).not.toBeNull());
});

test('an upload is still asked after when its first five questions are spent', async () => {
  await showTile({ uploadComplete: false });
  await screen.findByText('Processing...');
  await passUntilSent('messageAttachments', 6);
});

test('a refused photo is sent again as the same message, processed and then shown in the chat', async () => {
  await openChat(chatWith('jonas'));
  willPick('Us.PNG');
  await member.click(await screen.findByRole('button', { name: 'Photo or video' }));
  standIn.control.answerUploads(500, 'The storage is full.', 1);
  standIn.control.lag('chat', 60_000);
  await member.click(await screen.findByText('Image from library'));
  await press('Retry');
  standIn.control.clearFaults();
  await screen.findByText('Processing...');
  await waitFor(() => expect(isModalOpen('MessageAttachmentModal')).toBe(false));

  await pass(15_000);
  await screen.findByRole('button', { name: 'Photo' });
  expect(screen.queryByText('Processing...')).toBeNull();
});

test('a photo that fails after its dialog was closed stands in the next one, and is sent as the same message', async () => {
  await openChat(chatWith('jonas'));
  willPick('Us.PNG');
  standIn.control.lag('sendMessageToChat', 60_000);
  await press('Photo or video');
  await press('Image from library');
  await waitFor(() => expect(screen.queryByText('Image from library')).toBeNull());
  await member.keyboard('{Escape}');
  await waitFor(() => expect(isModalOpen('MessageAttachmentModal')).toBe(false));
  standIn.control.clearFaults();
  standIn.control.answerUploads(500, 'The storage is full.', 1);
  await screen.findByText('The storage is full.');

  await press('Photo or video');
  await press('Retry');
  await waitFor(() => expect(isModalOpen('MessageAttachmentModal')).toBe(false));
  const tries = sent('sendMessageToChat').map(({ variables }) => JSON.stringify(variables));
  expect([tries.length, new Set(tries).size]).toEqual([2, 1]);
});

test.each([
  ['a lost answer of the storage', 'only the file', [1, 1], () => standIn.control.loseAnswer('storage', 1)],
  ['a full storage', 'the same message', [2, 1], () => standIn.control.answerUploads(500, 'Full.', 1)],
  ['an expired target', 'a new message', [2, 2], () => standIn.control.answerUploads(403, 'Expired.', 1)],
  [
    'a full storage and then an expired target',
    'a new message',
    [3, 2],
    () => [500, 403].forEach((status) => standIn.control.answerUploads(status, 'No.', 1)),
  ],
  ['an answer without a target', 'a new message', [2, 2], () => standIn.control.thin('sendMessageToChat', 1)],
])('after %s, the next try sends %s', async (_, __, counts, arrange) => {
  arrange();
  willPick('Us.PNG');
  await signIn();
  renderView(null);
  openModal('MessageAttachmentModal', { chat: chatWith('jonas') });
  await press('Image from library');
  await press('Retry');
  await waitFor(() => expect(isModalOpen('MessageAttachmentModal')).toBe(false));
  const tries = sent('sendMessageToChat').map(({ variables }) => JSON.stringify(variables));
  expect([tries.length, new Set(tries).size]).toEqual(counts);
});

test.each<[string, string, string, () => void]>([
  ['a MOV file', 'clip.MOV', 'jpg, jpeg, png, mp4 [mov]', () => {}],
  ['a refused message', 'clip.mp4', 'Not now.', () => standIn.control.fail('sendMessageToChat', 'Not now.')],
  ['a refused file', 'clip.mp4', 'Too slow.', () => standIn.control.answerUploads(408, 'Too slow.')],
])('%s is told, and the buttons come back', async (_, fileName, text, arrange) => {
  arrange();
  willPick(fileName);
  await signIn();
  renderView(null);
  openModal('MessageAttachmentModal', { chat: chatWith('jonas') });
  await member.click(await screen.findByText('Video from library'));
  expect(await screen.findByRole('alert')).toHaveTextContent(text);
  await screen.findByText('Photo with camera');
  expect(sent('sendMessageToChat')).toHaveLength(fileName.endsWith('MOV') ? 0 : 1);
});
