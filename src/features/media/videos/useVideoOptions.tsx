import ShareIcon from 'react-native-heroicons/outline/ShareIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import type { VideoFragment } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { videoAlbums, type VideoType } from './videoAlbums';

/** Gives the way to open the options of one of the member's own videos. */
export function useVideoOptions({ uploadId, url }: VideoFragment, type: VideoType) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { list, deletion } = videoAlbums[type];
  const [deleteVideo] = useAction<unknown, { uploadId: string }>(deletion, {
    refetch: [list],
    awaitRefetch: true,
    logAs: 'Delete video error',
  });

  return () =>
    openModal('OptionsModal', {
      title: t('Options'),
      options: [
        {
          text: t('View video'),
          icon: <VideoCameraIcon size={24} color={colors.blue} />,
          onPress: () => openModal('VideoURLModal', { videoUrl: url }),
          opensDialog: true,
        },
        {
          text: t('Delete video'),
          icon: <TrashIcon size={24} color={colors.error} />,
          onPress: () => deleteVideo({ uploadId }),
        },
        {
          text: t('Share video'),
          icon: <ShareIcon size={24} color={colors.green} />,
          onPress: () => navigate('ShareInChatScreen', { shortCode: `@video:${uploadId}` }),
        },
      ],
    });
}
