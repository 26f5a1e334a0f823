import type { UploadDialogHead } from '@/features/media/upload/UploadDialog';
import { PhotoPickDialog } from './PhotoPickDialog';
import { type PhotoType, usePhotoUpload } from './usePhotoUpload';

type Props = { type: PhotoType };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PhotoModal: Props;
  }
}

const publicRules: UploadDialogHead['rules'] = [
  { text: 'Photos must include yourself alone, or together with friends.', important: true },
  { text: 'Photos must be of YOU. You may not upload photos of someone else.' },
  { text: 'Photos must show your face clearly.' },
  { text: 'Photos may not include unappropriate material such as nudity or children.' },
  { text: 'Photos may not include graphic elements such as emojis or image overlays.' },
];
const privateRules: UploadDialogHead['rules'] = [
  {
    text: 'Only people that you have given access can view your private photos. Rules for private photos are different than public photos and are not as restricted.',
  },
];

const heads: Record<PhotoType, UploadDialogHead> = {
  profile: { title: 'Upload profile photo', rules: publicRules },
  public: { title: 'Upload photo', rules: publicRules },
  private: { title: 'Upload private photo', rules: privateRules },
};

export function PhotoModal({ type }: Props) {
  const upload = usePhotoUpload(type);
  return <PhotoPickDialog {...heads[type]} {...upload} />;
}
