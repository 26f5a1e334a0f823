import { inAlbum } from '@server/world/media/media';
import { answersDrawn, member, pass, passUntilSent, renderView, sent, signIn, standIn } from '@test/bed';
import { press, record } from '@test/people';
import { fileOf, picker, willPick } from '@test/picks';
import { act, screen, waitFor } from '@testing-library/react';
import { closeAllModals, isModalOpen, openModal, useDialogs } from '@/core/navigation/dialogs';
import { PrivateVideosScreen, VideosScreen } from './ownVideoScreens';
import { UserVideos } from './UserVideos';

jest.mock('@/device/media/mediaPicker');

const { control, world } = standIn;
const MP4 = '....ftypisom';

const privateVideos = () => inAlbum(world.videos, record('maya'), 'private');
const tiles = () => screen.queryAllByLabelText('Video');
const seeTiles = (count: number) => waitFor(() => expect(tiles()).toHaveLength(count));
const pressFirst = async (name: string) =>
  member.click((await screen.findAllByRole('button', { name }))[0] ?? document.body);

async function deleteFirst() {
  await pressFirst('Video');
  await press('Delete video');
}

beforeEach(() => signIn());

test.each([
  ['private', PrivateVideosScreen, 'uploadPrivateVideo', 'meVideos'],
  ['public', VideosScreen, 'uploadVideo', 'mePrivateVideos'],
])('a %s video is uploaded, processed, and deleted', async (_, Screen, upload, otherList) => {
  world.videos = [];
  renderView(<Screen />);
  expect(await screen.findAllByText('Add video')).toHaveLength(6);
  willPick('clip.MP4', fileOf(MP4));
  await pressFirst('Add video');
  await press('Select from media library');
  await screen.findByText('Processing...');
  await waitFor(() => expect(isModalOpen('VideoUploadModal')).toBe(false));
  expect([tiles().length, screen.getAllByText('Add video').length]).toEqual([0, 5]);

  await pass(5000);
  await deleteFirst();
  await seeTiles(0);
  expect([sent(upload).length, sent(otherList).length, world.videos.length]).toEqual([1, 0, 0]);
});

test('the upload dialog is ready again after a cancelled pick, a wrong file and a refusal', async () => {
  renderView(null);
  act(() => openModal('VideoUploadModal', { type: 'private' }));
  await press('Select from media library');
  expect(picker.chooseVideo).toHaveBeenCalledTimes(1);

  willPick('clip.MOV', fileOf(MP4));
  await press('Select from media library');
  await screen.findByText('Only the following file extensions are allowed: mp4 [mov]');

  control.fail('uploadPrivateVideo', 'Not now.', 1);
  willPick('clip.mp4', fileOf(MP4));
  await press('Select from media library');
  await screen.findByText('Not now.');
  await press('Select from media library');
  await waitFor(() => expect(isModalOpen('VideoUploadModal')).toBe(false));
  expect(privateVideos()).toHaveLength(3);
});

test('a video that never finishes is asked for ten times', async () => {
  Object.assign(privateVideos()[0] ?? {}, { uploadComplete: false });
  renderView(<PrivateVideosScreen />);
  await screen.findByText('Processing...');
  await pass(5000);
  for (let asked = 1; asked <= 10; asked++) {
    await pass(5000);
    await passUntilSent('video', asked);
  }
  for (let more = 0; more < 3; more++) await pass(5000);
  await answersDrawn();
  expect(sent('video')).toHaveLength(10);
});

test('a failed list and a refused deletion are told', async () => {
  control.fail('mePrivateVideos', 'No list.', 1);
  control.fail('deletePrivateVideo', 'Not now.');
  renderView(<PrivateVideosScreen />);
  await screen.findByText('No list.');
  expect(screen.queryByText('Add video')).toBeNull();
  await press('Retry');
  await deleteFirst();
  await screen.findByText('Not now.');
  await seeTiles(2);
});

test('the viewer asks afresh each time, and has no player for a video that is gone', async () => {
  const open = (uploadId: string) => act(() => openModal('VideoModal', { uploadId }));
  const uploadId = privateVideos()[0]?.uploadId ?? '';
  control.fail('video', 'Not now.', 1);
  renderView(null);
  open(uploadId);
  await press('Retry');
  await waitFor(() => expect(document.querySelector('video')).not.toBeNull());
  act(() => closeAllModals());
  await waitFor(() => expect(useDialogs.getState()).toEqual([]));

  world.videos = [];
  open(uploadId);
  await screen.findByText('Video not found.');
  expect(document.querySelector('video')).toBeNull();
});

test.each([
  ['valentin', 4, 4],
  ['mateo', 2, 0],
])("%s's videos are %i, with %i from TikTok", async (username, videos, tiktoks) => {
  renderView(<UserVideos user={{ username, profilePhoto: null }} />);
  await seeTiles(videos);
  expect(screen.queryAllByLabelText('TikTok video')).toHaveLength(tiktoks);
  expect(screen.queryAllByText('TikTok videos')).toHaveLength(Math.min(tiktoks, 1));
});
