import { toMediaData } from '@/features/media/mediaData';
import { checkMedia } from './checkMedia';
import { type UploadKind, uploadKinds } from './uploadKinds';

const ONLY = 'Only the following file extensions are allowed:';

test.each<[UploadKind, string, number | undefined, string | undefined]>([
  ['photo', 'me.at.home.JPG', 128_000_000, undefined],
  ['photo', 'me.gif', 128_000_001, 'Too big file. Max allowed size is 128 mb'],
  ['photo', '', undefined, 'Could not get file size of selected image.'],
  ['privateVideo', 'me.mp4', 0, 'Could not get file size of selected video.'],
  ['attachment', '', 1, 'Could not get file name of selected media.'],
  ['photo', 'me.', 1, 'Could not get file extension of selected image.'],
  ['photo', 'me.GIF', 1, `${ONLY} jpg, jpeg, png [gif]`],
  ['selfie', 'Portrait', 1, `${ONLY} jpg, jpeg, png [portrait]`],
  ['reel', 'me.png', 1, `${ONLY} mp4 [png]`],
  ['attachment', 'me.mov', 1, `${ONLY} jpg, jpeg, png, mp4 [mov]`],
])('%s: "%s" of %s bytes', (kind, fileName, fileSize, text) => {
  expect(
    checkMedia(toMediaData({ uri: '', fileName, fileSize, mediaType: 'image' }), uploadKinds[kind]),
  ).toBe(text);
});
