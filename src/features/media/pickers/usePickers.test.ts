import { fileOf, picker, willPick } from '@test/picks';
import { act, renderHook } from '@testing-library/react';
import { usePickImageCamera, usePickImageLibrary, usePickVideoLibrary } from './usePickers';

jest.mock('@/device/media/mediaPicker');

type Source = 'camera' | 'image' | 'video';

/** Gives a way to pick from one source, again and again, and to see what came of it. */
function pickerOf(source: Source) {
  const { result } = renderHook(() => ({
    camera: usePickImageCamera(),
    image: usePickImageLibrary(),
    video: usePickVideoLibrary(),
  }));
  return async (presses = 1) => {
    const [onPicked, onStatus, onEnd] = [jest.fn(), jest.fn(), jest.fn()];
    const { camera, image, video } = result.current;
    const pick = {
      camera: camera.pickImageCamera,
      image: image.pickImageLibrary,
      video: video.pickVideoLibrary,
    }[source];
    await act(async () => {
      await Promise.all(Array.from({ length: presses }, () => pick(onPicked, onStatus, onEnd)));
    });
    return {
      text: result.current[source].validateError,
      media: onPicked.mock.calls[0]?.[0],
      picks: onPicked.mock.calls.length,
      status: onStatus.mock.calls[0]?.[0],
      ends: onEnd.mock.calls.length,
    };
  };
}

const denying = (denied: string) => () => picker.permit.mockImplementation(async (asked) => asked !== denied);
const broken = (screen: keyof typeof picker) => () => picker[screen].mockRejectedValue(new Error('Busy.'));

test.each<[Source, string | null, () => void]>([
  ['camera', 'Permission to access camera is required!', denying('camera')],
  ['camera', 'Permission to access media library is required!', denying('library')],
  ['camera', 'Could not find file in the filesystem.', () => willPick('me.jpg', 'blob:gone')],
  ['camera', 'Busy.', broken('takePhoto')],
  ['image', 'Permission to access media library is required!', denying('library')],
  ['image', 'Permission to modify media library is required!', denying('libraryWrite')],
  ['image', 'Could get image from library: Busy.', broken('chooseImage')],
  ['image', 'Could not get file size of selected image.', () => willPick('me.jpg', fileOf(''))],
  ['image', null, () => picker.chooseImage.mockResolvedValue(undefined)],
  ['video', 'Permission to modify media library is required!', denying('libraryWrite')],
  ['video', 'Could not get file size of selected video.', () => willPick('me.mp4', 'blob:gone')],
  ['video', 'Busy.', broken('chooseVideo')],
  ['video', null, () => picker.chooseVideo.mockResolvedValue(undefined)],
])('a %s pick without a file says: %s', async (source, text, arrange) => {
  willPick('me.jpg');
  arrange();
  expect(await pickerOf(source)()).toMatchObject({
    text,
    media: undefined,
    ends: source === 'video' ? 1 : 0,
  });
});

test('a nameless file gets a name; after it only the video picker has forgotten its failure', async () => {
  const [image, video] = [pickerOf('image'), pickerOf('video')];
  picker.permit.mockResolvedValue(false);
  await image();
  expect(await video()).toMatchObject({ status: undefined });

  picker.permit.mockResolvedValue(true);
  willPick(null, fileOf('12345'));
  const named = (fileExtension: string) => ({
    fileName: expect.stringMatching(`^file-.{36}\\.${fileExtension}$`),
    fileExtension,
    fileSize: 5,
  });
  expect(await image()).toMatchObject({
    text: expect.stringMatching(/^Permission/),
    media: { ...named('jpg'), mediaType: 'image' },
  });
  expect(await video()).toMatchObject({
    text: null,
    ends: 0,
    status: 'Picking media to upload...',
    media: { ...named('mp4'), mediaType: 'video' },
  });
});

test.each<Source>(['camera', 'image', 'video'])('a double press picks one file (%s)', async (source) => {
  willPick('me.jpg');
  expect(await pickerOf(source)(2)).toMatchObject({ picks: 1, ends: 0 });
});
