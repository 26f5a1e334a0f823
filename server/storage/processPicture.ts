import { encode } from 'blurhash';
import { HttpError } from '../http/route';
import type { StoredFile } from '../world/media/storage';

export const PICTURE_TYPES = ['image/jpeg', 'image/png'];

const THUMBNAIL_WIDTH = 360;
const DOTS = 16;

/** Makes a picture's thumbnail and blurhash. A file that only claims to be a picture is refused. */
export async function processPicture({ body }: StoredFile) {
  const { default: sharp } = await import('sharp');
  try {
    const picture = sharp(body, { autoOrient: true });
    const { format } = await picture.metadata();
    if (!PICTURE_TYPES.includes(`image/${format}`)) throw new Error(format);

    const small = await picture
      .resize({ width: THUMBNAIL_WIDTH, withoutEnlargement: true })
      .webp()
      .toBuffer();
    const dots = await sharp(small).resize(DOTS, DOTS, { fit: 'fill' }).ensureAlpha().raw().toBuffer();
    return {
      thumbnail: { type: 'image/webp', body: small },
      blurhash: encode(new Uint8ClampedArray(dots), DOTS, DOTS, 3, 4),
    };
  } catch {
    throw new HttpError(400, 'The file is not a JPG or PNG picture.');
  }
}
