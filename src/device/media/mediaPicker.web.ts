import { appLogger } from '@/device/log';
import { previewOf, redraw } from '@/device/pictures/redraw.web';
import { permitCamera, recordVideo, takePhoto } from './camera.web';
import { LIBRARY_QUALITY, type MediaPicker, type PickerAids } from './mediaPicker.types';

const CROPPED_TYPES = ['image/jpeg', 'image/png'];

function chooseFile(accept: string) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept, hidden: true });
  // Some browsers forget a field that is not in the page while its chooser is open.
  document.body.append(input);
  return new Promise<File | undefined>((resolve) => {
    input.onchange = input.oncancel = () => resolve(input.files?.[0]);
    input.click();
  }).finally(() => input.remove());
}

/** What can't be cropped is handed on as it is, for the upload's checks to judge. */
async function cropped(file: File, { crop, maxSize }: PickerAids) {
  if (!CROPPED_TYPES.includes(file.type) || file.size > maxSize) return file;
  const preview = await previewOf(file).catch((error) => appLogger.error('Could not read a picture', error));
  if (!preview) return file;

  const uri = URL.createObjectURL(preview.blob);
  const area = await crop({ uri, width: preview.width, height: preview.height });
  URL.revokeObjectURL(uri);
  return area && (await redraw(file, { area, type: file.type, quality: LIBRARY_QUALITY })).blob;
}

export const mediaPicker: MediaPicker = {
  // Choosing a file is all the permission that a browser asks for it.
  permit: async (permission) => permission !== 'camera' || permitCamera(),

  takePhoto,
  recordVideo,

  async chooseImage(aids) {
    const file = await chooseFile('image/*');
    const picture = file && (await cropped(file, aids));
    return picture && { uri: URL.createObjectURL(picture), fileName: file.name };
  },

  async chooseVideo() {
    const file = await chooseFile('video/*');
    return file && { uri: URL.createObjectURL(file), fileName: file.name };
  },
};
