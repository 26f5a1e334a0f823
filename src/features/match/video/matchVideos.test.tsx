import { inAlbum } from '@server/world/media/media';
import { memberNamed } from '@server/world/members';
import { pass, passUntilSent, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fileOf, willPick } from '@test/picks';
import { screen, waitFor } from '@testing-library/react';
import { MAX_UPLOAD_SIZE } from '@/core/constants';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';
import * as files from '@/device/data/files';

jest.mock('@/device/media/mediaPicker');

const { control } = standIn;
const jonas = () => memberNamed(standIn.world, 'jonas');
const heldVideos = () => inAlbum(standIn.world.videos, jonas(), 'match');
const reach = (route: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
const shownVideo = () => document.querySelector('video')?.src;

async function open(route: 'MatchVideoScreen' | 'CreateVideoScreen', username = 'jonas') {
  await signIn(username);
  renderApp();
  await screen.findByText('Log Out');
  navigate(route);
}

afterEach(() => jest.restoreAllMocks());

describe('the own match video', () => {
  async function pick() {
    willPick('clip.MP4', fileOf('\0\0\0\0ftypisom'));
    await press('Select video');
    await screen.findByText('Press publish at top right to upload video.');
  }

  test('is published, shows at the next visit, and is deleted without a question', async () => {
    await open('MatchVideoScreen');
    await press('Publish');
    await screen.findByText('Please select a video to upload.');
    await pick();
    await press('Publish');
    await screen.findByText('You added a new match video!');
    await reach('Menu');

    navigate('MatchVideoScreen');
    await waitFor(() => expect(shownVideo()).toContain(heldVideos()[0]?.path));
    control.fail('deleteMatchVideo', 'Not now.', 1);
    await press('Remove video');
    await screen.findByText('Could not delete match video. Not now.');
    await press('Remove video');
    await screen.findByText('Select video');
    expect(heldVideos()).toEqual([]);
  });

  test.each([
    ['Not now.', () => control.fail('uploadMatchVideo', 'Not now.', 1)],
    ['Stored elsewhere.', () => control.answerUploads(200, 'Stored elsewhere.', 1)],
    ['file does not exist', () => jest.spyOn(files, 'getFileInfo').mockResolvedValueOnce({ exists: false })],
  ])('stays picked after "%s", for another try', async (text, bringAbout) => {
    await open('MatchVideoScreen');
    await pick();
    bringAbout();
    await press('Publish');
    await screen.findAllByText(text);
    await pass(5000);
    expect(screen.getAllByText(text)).not.toEqual([]);
    await press('Publish');
    await screen.findByText('You added a new match video!');
  });

  test('is picked anew after the deletion of one of which only the answer got lost', async () => {
    await open('MatchVideoScreen');
    await pick();
    control.loseAnswer('storage', 1);
    await press('Publish');
    await waitFor(() => expect(shownVideo()).toContain(heldVideos()[0]?.path));
    await press('Remove video');
    await screen.findByText('Select video');
  });

  test('needs a profile photo first', async () => {
    jonas().profilePhotoUploadId = undefined;
    await open('MatchVideoScreen');
    await waitFor(() => expect(isModalOpen('PhotoModal')).toBe(true));
    await reach('Menu');
  });
});

describe("the AI's video", () => {
  const CREATE = "Let's go! Create my video!";

  async function render(button = CREATE) {
    const before = jonas().renderedVideos;
    await press(button);
    await screen.findByText('AI working please wait...');
    await waitFor(() => expect(jonas().renderedVideos).not.toBe(before));
    await pass(3000);
    await screen.findByText('Use As Match Video');
    return shownVideo();
  }

  test('names what the member lacks, and leads to the editor', async () => {
    Object.assign(memberNamed(standIn.world, 'maya').profile, {
      interests: ['MUSIC'],
      living: 'UNDISCLOSED',
    });
    await open('CreateVideoScreen', 'maya');
    await screen.findByText('Add photos');
    expect(screen.queryByText(CREATE)).toBeNull();
    screen.getByText('Add interests');
    await press('Add personal information');
    await reach('MyProfile');
  });

  test('is another each time, and opens as the match video where none was before', async () => {
    await open('MatchVideoScreen');
    await screen.findByText('Select video');
    goBack();
    navigate('CreateVideoScreen');
    const first = await render();
    expect(await render('Generate New Video')).not.toBe(first);

    await press('Use As Match Video');
    await reach('MatchVideoScreen');
    await waitFor(() => expect(shownVideo()).toContain(heldVideos()[0]?.path));
    goBack();
    await reach('Menu');
  });

  test('is kept through every failure, and one too large asks for no target', async () => {
    async function expectFailure(text: string) {
      await press('Use As Match Video');
      await screen.findByText(text);
    }
    await open('CreateVideoScreen');
    await render();

    jest.spyOn(files, 'downloadFile').mockRejectedValueOnce(new Error('Gone'));
    await expectFailure('Could not download the video.');
    jest.spyOn(files, 'getFileInfo').mockResolvedValueOnce({ exists: true, size: MAX_UPLOAD_SIZE + 1 });
    await expectFailure('File too large');
    expect(sent('uploadMatchVideo')).toEqual([]);
    control.fail('uploadMatchVideo', 'Not now.', 1);
    await expectFailure('Not now.');
    control.answerUploads(200, '', 1);
    await expectFailure('Error uploading video. Status: 200');
  });

  test('opens nothing for a member who has left during its upload', async () => {
    await open('CreateVideoScreen');
    await render();
    control.lag('uploadMatchVideo', 60_000);
    await press('Use As Match Video');
    await passUntilSent('uploadMatchVideo', 1);
    goBack();
    control.clearFaults();
    await screen.findByText('You added a new match video!');
    await reach('Menu');
  });
});
