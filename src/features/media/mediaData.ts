import { cacheUri, ensureCacheDirectory, getFileInfo } from '@/device/data/files';
import { appLogger } from '@/device/log';
import { runMediaTool } from '@/device/media/mediaTool';
import { getRandomUuid } from '@/model/getRandomUuid';

/** A picked or written file, as every upload takes it. */
export type MediaData = {
  uri: string;
  /** In bytes; missing when the platform doesn't tell. */
  fileSize?: number;
  fileName: string;
  /** In the name's own letter case; the whole name when it has no dot. */
  fileExtension: string;
  mediaType: 'image' | 'video';
};

const after = (mark: string, text: string) => text.slice(text.lastIndexOf(mark) + 1);

export const toMediaData = (file: Omit<MediaData, 'fileExtension'>): MediaData => ({
  ...file,
  fileExtension: after('.', file.fileName),
});

/** `fileName` is for a file whose address doesn't end in its name, as none does in a browser. */
export async function getMediaDataForUri(uri: string, fileName = after('/', uri)) {
  const { exists, size } = await getFileInfo(uri);
  if (!exists) {
    appLogger.debug('File does not exist uri:', uri);
    throw new Error('File does not exist');
  }
  return toMediaData({
    uri,
    fileName,
    fileSize: size,
    mediaType: fileName.endsWith('.mp4') ? 'video' : 'image',
  });
}

/** No view uses it. */
export const ensureTempMediaDirExists = () => ensureCacheDirectory('talvoren-media');

/** Moves the streams into an MP4 container as they are. No view uses it. */
export async function iosConvertMovToMp4(inputUri: string) {
  const fileName = `${getRandomUuid()}-convert-output.mp4`;
  const uri = cacheUri(fileName);
  try {
    const result = await runMediaTool(['-i', inputUri, '-c', 'copy', uri]);
    if (result !== 0) throw new Error(`The media tool ended with ${result}.`);
    return { uri, fileName };
  } catch (cause) {
    appLogger.debug('Could not convert a video', cause);
    throw new Error('Failed to convert the video from mov to mp4', { cause });
  }
}
