import { useApolloClient } from '@apollo/client/react';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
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
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import type { Option } from '@/ui/dialogs/OptionsModal';
import { isRejected } from './isRejected';

/** Gives the way to open the options of one of the member's own photos, public or private. */
export function usePhotoOptions(onDeleted?: () => void) {
  const client = useApolloClient();
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe();

  function setAsProfilePhoto({ uploadId }: PhotoFragment) {
    const options = {
      success: 'Profile photo updated',
      refetch: [ME, ME_PHOTOS],
      logAs: 'Set profile photo error',
    };
    void runAction(client, SET_PROFILE_IMAGE, { uploadId }, options);
  }

  function deletePhoto({ uploadId, isPrivate }: PhotoFragment, isProfilePhoto: boolean) {
    const list = isPrivate ? ME_PRIVATE_PHOTOS : ME_PHOTOS;
    const options = {
      refetch: isProfilePhoto ? [list, ME] : [list],
      onSuccess: onDeleted,
      logAs: 'Delete photo error',
    };
    void runAction<unknown, { uploadId: string }>(
      client,
      isPrivate ? DELETE_PRIVATE_PHOTO : DELETE_PHOTO,
      { uploadId },
      options,
    );
  }

  return (photo: PhotoFragment) => {
    const isProfilePhoto = photo.uploadId === me?.profilePhotoUploadId;
    const set: Option = {
      text: t('Set as profile photo'),
      icon: <UserIcon size={24} color={colors.gray} />,
      onPress: () => setAsProfilePhoto(photo),
    };
    const view: Option = {
      text: t('View photo'),
      icon: <PhotoIcon size={24} color={colors.blue} />,
      onPress: () => openModal('ImageViewModal', { imageUrl: photo.url }),
      opensDialog: true,
    };
    const remove: Option = {
      text: t('Delete photo'),
      icon: <TrashIcon size={24} color={colors.error} />,
      onPress: () => deletePhoto(photo, isProfilePhoto),
    };
    const maySet = !photo.isPrivate && !isRejected(photo) && !isProfilePhoto;
    openModal('OptionsModal', {
      title: t('Photo options'),
      options: maySet ? [set, view, remove] : [view, remove],
    });
  };
}
