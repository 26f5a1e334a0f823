import { MAX_UPLOAD_SIZE, MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { translate } from '@/core/language/translations';
import type { MediaData } from '@/features/media/mediaData';

export type MediaRules = {
  /** What the texts call the file. */
  noun: 'image' | 'video' | 'media';
  extensions: string[];
  /** How the text of a file that is too big ends. */
  sizeUnit?: string;
};

/** The text of the first rule that the file breaks, if any. */
export function checkMedia(
  { fileSize, fileName, fileExtension }: MediaData,
  { noun, extensions, sizeUnit = 'mb' }: MediaRules,
) {
  const lacks = (what: 'size' | 'name' | 'extension') =>
    translate(`Could not get file ${what} of selected ${noun}.`);
  const extension = fileExtension.toLowerCase();

  if (!fileSize) return lacks('size');
  if (fileSize > MAX_UPLOAD_SIZE)
    return `${translate('Too big file. Max allowed size is')} ${MAX_UPLOAD_SIZE_MB} ${sizeUnit}`;
  if (!fileName) return lacks('name');
  if (!extension) return lacks('extension');
  if (extensions.includes(extension)) return undefined;
  return `${translate('Only the following file extensions are allowed:')} ${extensions.join(', ')} [${extension}]`;
}
