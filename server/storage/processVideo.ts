import { HttpError } from '../http/route';
import { samplePicture } from '../media/samples';
import { sceneNames } from '../media/scenes';
import type { StoredFile } from '../world/media/storage';

export const VIDEO_TYPES = ['video/mp4'];

/** Gives a video a drawn thumbnail, since nothing here can read its frames. What is no MP4 is refused. */
export function processVideo({ body }: StoredFile) {
  if (body.toString('latin1', 4, 8) !== 'ftyp') throw new HttpError(400, 'The file is not an MP4 video.');
  const { thumbnailPath, blurhash } = samplePicture(sceneNames[body.length % sceneNames.length] ?? 'beach');
  return { thumbnailPath, blurhash };
}
