import { passUntilSent, sent, standIn } from '@test/bed';
import { expectStepWords, join, joinAt, press, reach, signupEvents, stack } from '@test/signup';
import { screen, waitFor } from '@testing-library/react';
import { MISSING_TOKEN_MESSAGE } from '@/core/client/failures';
import { isModalOpen } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import type { SignupProcessType } from '@/core/stores/useAuthStore';

const expectEmptyTiles = (amount: number) =>
  waitFor(() => expect(screen.getAllByText('Add photo')).toHaveLength(amount));

async function arriveWith(
  amount: number,
  type?: SignupProcessType,
  review = { verified: false, approved: false },
) {
  const { _id: userId } = await join(type);
  for (const photo of standIn.world.photos.slice(0, amount)) {
    Object.assign(photo, { ...review, ownerId: userId, album: 'public', blurhash: undefined });
  }
  navigate('SignupPhotosScreen', { userId });
  await screen.findAllByLabelText(/^Photo/);
}

test.each([
  [2, 1],
  [3, 3],
  [7, 1],
])('%i photos are followed by %i empty tiles', async (photos, empty) => {
  await arriveWith(photos);
  await expectEmptyTiles(empty);
});

test('without a photo the step can only be skipped, after a warning', async () => {
  await joinAt('SignupPhotosScreen', 'social');
  await expectEmptyTiles(3);
  await press('Continue');
  await screen.findByText('Please fill in all required fields.');

  await press("Skip now, I'll do it later.");
  await press('Skip photo');
  await reach('SignupBasicScreen');
  await expectStepWords('basicinfo');
  expect(signupEvents()).toEqual(['signup_photos_skip']);
  expect(sent('validateSignupPhotos')).toEqual([]);
});

test('accepted photos lead a join to the account step', async () => {
  await arriveWith(1, 'join');
  await press('Continue');
  await reach('SignupAuthScreen');
  await expectStepWords('auth');
  expect(signupEvents()).toEqual(['signup_photos_completed']);
});

test('a rejected photo brings the warning, and can be deleted', async () => {
  await arriveWith(1, 'join', { verified: true, approved: false });
  await press('Continue');
  await screen.findByText('Proceed without photo?');
  await press('Cancel');
  await waitFor(() => expect(isModalOpen('ConfirmModal')).toBe(false));

  await press('Photo, Rejected');
  await press('Delete photo');
  await expectEmptyTiles(3);
  expect(signupEvents()).toEqual(['signup_delete_photo']);
  expect(stack().at(-1)).toBe('SignupPhotosScreen');
});

test.each([
  ['Please check your internet connection', 3, () => standIn.control.loseAnswer('validateSignupPhotos')],
  [MISSING_TOKEN_MESSAGE, 1, () => standIn.control.fail('validateSignupPhotos', MISSING_TOKEN_MESSAGE)],
])('a validation that fails with "%s" is told, and brings no warning', async (text, attempts, fault) => {
  await arriveWith(1, 'join');
  fault();
  await press('Continue');
  await passUntilSent('validateSignupPhotos', attempts);
  await screen.findByText(text);
  expect(isModalOpen('ConfirmModal')).toBe(false);
});

test('a list that fails is told, and can be asked for again', async () => {
  standIn.control.fail('mePhotos', 'Not now.', 1);
  await joinAt('SignupPhotosScreen');
  await screen.findByText('Not now.');
  await press('Retry');
  await expectEmptyTiles(3);
});
