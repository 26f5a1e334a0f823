import { memberNamed } from '@server/world/members';
import { allowBanners, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fileOf, willPick } from '@test/picks';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';
import { getNotification } from '@/features/notifications/banners/queue';

jest.mock('@/device/media/mediaPicker');

const { control } = standIn;
const MP4 = '\0\0\0\0ftypisom';
const route = () => navigationRef.getCurrentRoute()?.name;

async function openScreen(prepare?: () => void) {
  await signIn('maya');
  renderApp();
  await screen.findByText('Log Out');
  prepare?.();
  navigate('AddReelScreen');
}

async function pick(fileName: string) {
  willPick(fileName, fileOf(MP4));
  await press('Select video');
  const library = await screen.findByText('Select from library');
  await pass(600);
  await member.click(library);
  await pass(500);
}

async function pickVideoOf(duration: number) {
  await pick('clip.MP4');
  await screen.findByLabelText('Remove video');
  for (const video of document.querySelectorAll('video')) {
    Object.defineProperty(video, 'duration', { value: duration });
    fireEvent.durationChange(video);
  }
}

async function consent() {
  await member.click(await screen.findByLabelText(/I confirm that I have copyrights/));
  await member.click(screen.getByLabelText(/This video shows myself/));
}

test('only an MP4 of five seconds is offered for publishing', async () => {
  await openScreen();
  await pick('clip.MOV');
  await screen.findByText(/allowed: mp4 \[mov\]/);

  await pickVideoOf(4.4);
  await screen.findByText('Video is too short. Minimum 5 seconds.');
  expect(screen.queryByText('Publish')).toBeNull();
  await member.click(screen.getByLabelText('Remove video'));
  expect(screen.queryByText(/too short/)).toBeNull();

  await pickVideoOf(4.5);
  expect(await screen.findByRole('button', { name: 'Publish' })).toHaveAttribute('aria-disabled', 'true');
});

test('a failed transfer keeps the video, the text and the consents for a second try', async () => {
  await openScreen();
  await pickVideoOf(6);
  const typed = `🌅${'a'.repeat(147)}`;
  fireEvent.change(screen.getByLabelText('Write a short description...'), {
    target: { value: `${typed}🌊` },
  });
  await screen.findByText('149/150');
  await consent();
  control.answerUploads(500, 'The storage is full.', 1);
  await press('Publish');
  await screen.findAllByText('The storage is full.');

  await press('Publish');
  await screen.findByText('You added a new reel! It will show when it has been approved.');
  await waitFor(() => expect(route()).toBe('Menu'));
  expect(standIn.world.reels.at(-1)?.description).toBe(typed);
});

test('a video that is removed while its target is asked for is not posted', async () => {
  await openScreen();
  await pickVideoOf(6);
  await consent();
  const before = standIn.world.reels.length;
  control.lag('uploadReel', 60_000);
  await press('Publish');
  await waitFor(() => expect(sent('uploadReel')).toHaveLength(1));
  fireEvent.click(screen.getByLabelText('Remove video'));
  control.clearFaults();
  await screen.findAllByText('Missing media...');
  expect([sent('uploadReel').length, standIn.world.reels.length]).toEqual([1, before]);
});

test("a failed gate can be asked again, and a closed one gives the server's reason", async () => {
  memberNamed(standIn.world, 'maya').profilePhotoUploadId = undefined;
  control.fail('checkAllowedReelUpload', 'Not now.', 1);
  await openScreen();
  await press('Retry');
  await screen.findByText('You need a profile photo to upload a reel.');
  expect(screen.queryByText('Select video')).toBeNull();
});

test("the challenge's notice leaves with the screen", async () => {
  await openScreen(allowBanners);
  await waitFor(() => expect(getNotification('reel-challange')?.message).toContain('3 days left'));
  goBack();
  await waitFor(() => expect(getNotification('reel-challange')).toBeNull());
});
