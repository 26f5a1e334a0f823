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
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import type { Option } from '@/ui/dialogs/OptionsModal';
import { isRejected } from './isRejected';

/** Gives the way to open the options of one of the member's own photos, public or private. */
export function usePhotoOptions(photo: PhotoFragment, isProfilePhoto: boolean, onDeleted?: () => void) {
  const { t } = useLocale();
  const { colors } = useTheme();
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

  return () => {
    const set: Option = {
      text: t('Set as profile photo'),
      icon: <UserIcon size={24} color={colors.gray} />,
      onPress: () => setAsProfilePhoto({ uploadId }),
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
      onPress: () => deletePhoto({ uploadId }),
    };
    const share: Option = {
      text: t('Share photo'),
      icon: <ShareIcon size={24} color={colors.green} />,
      onPress: () => navigate('ShareInChatScreen', { shortCode: `@photo:${uploadId}` }),
    };
    const maySet = !isPrivate && !isRejected(photo) && !isProfilePhoto;
    openModal('OptionsModal', {
      title: t('Photo options'),
      options: maySet ? [set, view, remove, share] : [view, remove, share],
    });
  };
}
