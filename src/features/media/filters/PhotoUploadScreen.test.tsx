import { memberNamed } from '@server/world/members';
import { member, renderApp, sent, signIn, standIn } from '@test/bed';
import { fileOf, PNG } from '@test/picks';
import { screen, waitFor } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';
import type { FilteredPictureProps } from '@/device/pictures/FilteredPicture.types';
import { toMediaData } from '@/features/media/mediaData';

const mockTake = jest.fn();
jest.mock('@/device/media/mediaPicker');
jest.mock('@/device/pictures/FilteredPicture', () => ({
  FilteredPicture({ ref }: FilteredPictureProps) {
    require('react').useImperativeHandle(ref, () => ({ take: mockTake }));
    return null;
  },
}));

async function uploadThrough(...filters: string[]) {
  renderApp();
  await screen.findByText(/^Maya /);
  const mediaData = toMediaData({
    uri: fileOf(),
    fileName: 'picked.png',
    fileSize: PNG.length,
    mediaType: 'image',
  });
  navigate('PhotoUploadScreen', { type: 'public', mediaData });
  for (const name of filters) await member.click(await screen.findByRole('radio', { name }));
  await member.click(screen.getByText('Upload photo'));
}

const snapshot = Buffer.concat([PNG, Buffer.alloc(10)]);

test.each([
  [['Sepia'], 'Maj_a-1-upload.png', snapshot],
  [['Sepia', 'No Filter'], 'picked.png', PNG],
])('after %j the screen uploads %s, and leaves', async (filters, fileName, content) => {
  await signIn();
  memberNamed(standIn.world, 'maya').username = '../Maj_a-1 ü';
  mockTake.mockResolvedValue(fileOf(snapshot));
  await uploadThrough(...filters);

  await waitFor(() => expect(screen.queryByText('Sepia')).toBeNull());
  expect(sent('uploadPhoto').map(({ variables }) => variables.args)).toEqual([
    { fileName, contentType: 'image/png', contentLength: String(content.length) },
  ]);
});

test('without a snapshot the member is told, and nothing is sent', async () => {
  await signIn();
  mockTake.mockResolvedValue(undefined);
  await uploadThrough('Juno');
  await screen.findByText('Failed to create image with filters. Try uploading without filters.');
  expect(sent('uploadPhoto')).toEqual([]);
});
