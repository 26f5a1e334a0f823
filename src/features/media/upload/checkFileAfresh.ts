import { MAX_UPLOAD_SIZE } from '@/core/constants';
import { getFileInfo } from '@/device/data/files';
import type { MediaData } from '@/features/media/mediaData';

/** For `beforePost`: since it was picked, the system may have removed the file, or another app changed it. */
export async function checkFileAfresh({ uri }: MediaData) {
  const { exists, size = 0 } = await getFileInfo(uri);
  if (!exists) throw new Error('file does not exist');
  if (size > MAX_UPLOAD_SIZE) throw new Error('file too large');
}
