import { inAlbum } from '@server/world/media/media';
import { memberNamed } from '@server/world/members';
import { answersDrawn, member, press, renderView, sent, signIn, standIn } from '@test/bed';
import { PNG, willPick } from '@test/picks';
import { screen, waitFor } from '@testing-library/react';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { appLogger } from '@/device/log';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import type { PhotoType } from './usePhotoUpload';

jest.mock('@/device/media/mediaPicker');
jest.mock('@/device/telemetry/productAnalytics');

const { control, world } = standIn;
const maya = () => memberNamed(world, 'maya');
const events = () => jest.mocked(productAnalytics.track).mock.calls;

beforeEach(async () => {
  jest.clearAllMocks();
  await signIn();
  renderView(null);
});

async function upload(type: PhotoType, fileName = 'Me.PNG') {
  willPick(fileName);
  openModal('PhotoModal', { type });
  await member.click(await screen.findByText('Image from library'));
}

test.each([
  ['public', 'uploadPhoto', 'public'],
  ['profile', 'uploadPhoto', 'public'],
  ['private', 'uploadPrivatePhoto', 'private'],
] as const)('a %s photo is stored, and the dialog closes', async (type, operation, album) => {
  await upload(type);
  await waitFor(() => expect(isModalOpen('PhotoModal')).toBe(false));

  const args = { contentType: 'image/png', contentLength: String(PNG.length), fileName: 'Me.PNG' };
  expect(sent(operation).map(({ variables }) => variables)).toEqual([{ args }]);
  const photo = inAlbum(world.photos, maya(), album).at(-1);
  expect(photo?.uploadComplete).toBe(false);
  expect(maya().profilePhotoUploadId === photo?.uploadId).toBe(type === 'profile');
  expect(events()).toEqual([['photo_uploaded', { photoType: type }]]);

  const logged = JSON.stringify(jest.mocked(appLogger.debug).mock.calls);
  expect(logged).toContain('signature');
  expect(logged).not.toMatch(/[\da-f]{64}/);
});

test.each<[string, string, () => void]>([
  ['a refused target', 'No more photos.', () => control.fail('uploadPhoto', 'No more photos.')],
  ['200 with a text', 'Thanks.', () => control.answerUploads(200, 'Thanks.')],
  ['201 without one', 'Undefined error occurred.', () => control.answerUploads(201)],
  ['a lost post', 'Please check your internet connection', () => control.loseAnswer('storage')],
])('%s is told, and the buttons come back', async (_, text, arrange) => {
  arrange();
  await upload('profile');
  expect(await screen.findByRole('alert')).toHaveTextContent(text);
  await screen.findByText('Photo with camera');
  expect([sent('setProfileImage'), events()]).toEqual([[], []]);
});

test.each([
  ['stored no second time', 0, 1],
  ['sent anew once its target has expired', 16, 2],
])('a photo of which only the answer got lost is %s', async (_, minutes, times) => {
  const stored = () => inAlbum(world.photos, maya(), 'public').length;
  const before = stored();
  control.loseAnswer('storage', 1);
  await upload('public');
  await screen.findByText('Retry');
  control.answerUploads(503, 'Busy.', 1);
  await press('Retry');
  await screen.findByText('Busy.');
  control.moveClock(minutes * 60);
  await press('Retry');
  await waitFor(() => expect(isModalOpen('PhotoModal')).toBe(false));
  expect(stored()).toBe(before + times);
});

test("a stored photo that can't become the profile photo is told, and still counted", async () => {
  control.fail('setProfileImage', 'Not this one.');
  await upload('profile');
  await screen.findByText('Not this one.');
  expect(isModalOpen('PhotoModal')).toBe(true);
  expect(events()).toHaveLength(1);
});

async function leaveRunningUpload(type: PhotoType) {
  control.lag('storage', 60_000);
  await upload(type);
  await screen.findByText('Uploading photo...');
  expect(screen.queryByText('Image from library')).toBeNull();
  await member.keyboard('{Escape}');
  await waitFor(() => expect(screen.queryByText('Uploading photo...')).toBeNull());
}

test('an upload that outlasts its dialog leaves the next one open', async () => {
  await leaveRunningUpload('public');
  openModal('PhotoModal', { type: 'private' });
  control.clearFaults();
  await waitFor(() => expect(events()).toHaveLength(1));
  expect(isModalOpen('PhotoModal')).toBe(true);
});

test('an upload that outlasts its dialog tells its failure in a toast', async () => {
  await leaveRunningUpload('profile');
  control.clearFaults();
  control.fail('setProfileImage', 'Not this one.');
  await screen.findByText('Not this one.');
});

test('an upload that outlasts its sign-in changes nothing in the next one', async () => {
  control.lag('storage', 60_000);
  await upload('profile');
  await screen.findByText('Uploading photo...');
  await signIn('jonas');
  control.clearFaults();
  await screen.findByText('Image from library');
  expect([sent('setProfileImage'), events()]).toEqual([[], []]);
});

test('a photo whose target has expired is not sent anew in the name of the next member', async () => {
  control.loseAnswer('storage', 1);
  await upload('private');
  await screen.findByText('Retry');
  control.moveClock(16 * 60);
  control.lag('storage', 60_000);
  await press('Retry');
  await signIn('jonas');
  control.clearFaults();
  await answersDrawn();
  expect(sent('uploadPrivatePhoto')).toHaveLength(1);
});
