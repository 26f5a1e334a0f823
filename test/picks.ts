import { Blob } from 'node:buffer';
import { URL as NodeUrl } from 'node:url';
import { mediaPicker } from '@/device/media/mediaPicker';

// For test files that say `jest.mock('@/device/media/mediaPicker')`: every permission is granted, and nothing picked.
export const picker = jest.mocked(mediaPicker);
const screens = [picker.takePhoto, picker.recordVideo, picker.chooseImage, picker.chooseVideo];

beforeEach(() => {
  picker.permit.mockReset().mockResolvedValue(true);
  for (const screen of screens) screen.mockReset().mockResolvedValue(undefined);
});

/** A real picture of one pixel. */
export const PNG = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==',
  'base64',
);

/** The address of a new file on the device. */
export const fileOf = (content: Buffer | string = PNG) => NodeUrl.createObjectURL(new Blob([content]));

/** From now on the camera and the library hand over this file. */
export function willPick(fileName: string | null, uri = fileOf()) {
  for (const screen of screens) screen.mockResolvedValue({ uri, fileName });
}
