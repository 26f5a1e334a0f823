import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import ShareIcon from 'react-native-heroicons/outline/ShareIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import { ME } from '@/api/main/me';
import {
  DELETE_PHOTO,
  DELETE_PRIVATE_PHOTO,
  ME_PHOTOS,
  ME_PRIVATE_PHOTOS,
  SET_PROFILE_IMAGE,
} from '@/api/main/uploads';
import type { PhotoFragment } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { openOptions } from '@/ui/dialogs/openOptions';
import { isRejected } from './isRejected';

/** Gives the way to open the options of one of the member's own photos, public or private. */
export function usePhotoOptions(photo: PhotoFragment, isProfilePhoto: boolean, onDeleted?: () => void) {
  const { uploadId, isPrivate } = photo;
  const list = isPrivate ? ME_PRIVATE_PHOTOS : ME_PHOTOS;

  const [setAsProfilePhoto] = useAction(SET_PROFILE_IMAGE, {
    success: 'Profile photo updated',
    refetch: [ME, ME_PHOTOS],
    awaitRefetch: true,
    logAs: 'Set profile photo error',
  });
  const [deletePhoto] = useAction<unknown, { uploadId: string }>(
    isPrivate ? DELETE_PRIVATE_PHOTO : DELETE_PHOTO,
    {
      refetch: isProfilePhoto ? [list, ME] : [list],
      awaitRefetch: true,
      onSuccess: onDeleted,
      logAs: 'Delete photo error',
    },
  );

  const maySet = !isPrivate && !isRejected(photo) && !isProfilePhoto;
  return () =>
    openOptions('Photo options', [
      maySet && {
        text: 'Set as profile photo',
        Icon: UserIcon,
        color: 'gray',
        onPress: () => setAsProfilePhoto({ uploadId }),
      },
      {
        text: 'View photo',
        Icon: PhotoIcon,
        color: 'blue',
        onPress: () => openModal('ImageViewModal', { imageUrl: photo.url }),
        opensDialog: true,
      },
      { text: 'Delete photo', Icon: TrashIcon, color: 'error', onPress: () => deletePhoto({ uploadId }) },
      // A sign-up has no chats yet.
      useAuthStore.getState().authenticated && {
        text: 'Share photo',
        Icon: ShareIcon,
        color: 'green',
        onPress: () => navigate('ShareInChatScreen', { shortCode: `@photo:${uploadId}` }),
      },
    ]);
}
