import { MAX_UPLOAD_SIZE } from '@/core/constants';
import { translate } from '@/core/language/translations';
import { openModal, whenClosed } from '@/core/navigation/dialogs';
import { messageOf } from '@/core/toasts';
import { getFileInfo } from '@/device/data/files';
import { appLogger } from '@/device/log';
import { mediaPicker } from '@/device/media/mediaPicker';
import type { Permission, PickedFile, PickerAids } from '@/device/media/mediaPicker.types';
import { type MediaData, toMediaData } from '@/features/media/mediaData';
import { getRandomUuid } from '@/model/getRandomUuid';
import type { TextKey } from '@/model/translate';

type Source = {
  /** For the log. */
  name: string;
  permissions: [Permission, Permission];
  open(): Promise<PickedFile | undefined>;
  mediaType: MediaData['mediaType'];
  needsSize: boolean;
  /** The text for a file that is gone, or lacks the size that it needs. */
  unreadable: TextKey;
  /** What stands before the platform's own text when the pick breaks down. */
  lead?: string;
};

const aids: PickerAids = {
  crop: (picture) =>
    new Promise((resolve) => {
      openModal('CropModal', { picture, onCrop: resolve });
      whenClosed('CropModal', () => resolve(undefined));
    }),
  aim: (Viewfinder, onRecord) =>
    new Promise((resolve) => {
      openModal('CameraModal', { Viewfinder, onRecord, onKeep: () => resolve(true) });
      whenClosed('CameraModal', () => resolve(false));
    }),
  maxSize: MAX_UPLOAD_SIZE,
};

export const sources = {
  camera: {
    name: 'camera',
    permissions: ['camera', 'library'],
    open: () => mediaPicker.takePhoto(aids),
    mediaType: 'image',
    needsSize: false,
    unreadable: 'Could not find file in the filesystem.',
  },
  videoCamera: {
    name: 'video camera',
    permissions: ['camera', 'library'],
    open: () => mediaPicker.recordVideo(aids),
    mediaType: 'video',
    needsSize: true,
    unreadable: 'Could not get file size of selected video.',
  },
  imageLibrary: {
    name: 'image library',
    permissions: ['library', 'libraryWrite'],
    open: () => mediaPicker.chooseImage(aids),
    mediaType: 'image',
    needsSize: true,
    unreadable: 'Could not get file size of selected image.',
    lead: 'Could get image from library: ',
  },
  videoLibrary: {
    name: 'video library',
    permissions: ['library', 'libraryWrite'],
    open: () => mediaPicker.chooseVideo(),
    mediaType: 'video',
    needsSize: true,
    unreadable: 'Could not get file size of selected video.',
  },
} satisfies Record<string, Source>;

const denials: Record<Permission, TextKey> = {
  camera: 'Permission to access camera is required!',
  library: 'Permission to access media library is required!',
  libraryWrite: 'Permission to modify media library is required!',
};

const usualExtensions = { image: 'jpg', video: 'mp4' };

/** Neither, when the member has cancelled. */
type Outcome = { media?: MediaData; failure?: string };

async function pick(source: Source, onFirstPermit?: () => void): Promise<Outcome> {
  const [first, second] = source.permissions;
  if (!(await mediaPicker.permit(first))) return { failure: translate(denials[first]) };
  onFirstPermit?.();
  if (!(await mediaPicker.permit(second))) return { failure: translate(denials[second]) };

  const file = await source.open();
  if (!file) return {};
  const { exists, size } = await getFileInfo(file.uri);
  if (!exists || (source.needsSize && !size)) return { failure: translate(source.unreadable) };

  const { mediaType } = source;
  const fileName = file.fileName || `file-${getRandomUuid()}.${usualExtensions[mediaType]}`;
  return { media: toMediaData({ uri: file.uri, fileSize: size, fileName, mediaType }) };
}

/** One pick, from its permissions to its file. It never throws. */
export const pickMedia = (source: Source, onFirstPermit?: () => void) =>
  pick(source, onFirstPermit).catch((error): Outcome => {
    appLogger.error(`Error launching ${source.name}`, error);
    return { failure: (source.lead ?? '') + messageOf(error) };
  });
