import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { GET_GROUP } from '@/api/main/groups';
import { refetchLive } from '@/core/client/refetch';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { appLogger } from '@/device/log';
import type { MediaData } from '@/features/media/mediaData';
import { PhotoPickDialog } from '@/features/media/photos/PhotoPickDialog';
import type { UploadDialogHead } from '@/features/media/upload/UploadDialog';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';

type Props = { groupId: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    GroupPhotoModal: Props;
  }
}

const rules: UploadDialogHead['rules'] = [
  { text: 'For best result use image size 680x300 pixels.' },
  { text: 'Images must not contain any copyrighted material that you do not own copyrights for.' },
  { text: 'Images may not include unappropriate material such as nudity or children.' },
];

export function GroupPhotoModal({ groupId }: Props) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const { upload, ...state } = useMediaUpload('groupPhoto');

  useEffect(() => {
    if (state.uploadError) appLogger.error('Group image upload error', state.uploadError);
  }, [state.uploadError]);

  async function uploadPhoto(media: MediaData) {
    if (!(await upload(media, { groupId }))) return;
    void refetchLive(client, [GET_GROUP]);
    close();
    track('photo_uploaded', { photoType: 'group' });
  }

  return <PhotoPickDialog title="Upload group image" rules={rules} uploadPhoto={uploadPhoto} {...state} />;
}
