import ShareIcon from 'react-native-heroicons/outline/ShareIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import type { VideoFragment } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { openOptions } from '@/ui/dialogs/openOptions';
import { videoAlbums, type VideoType } from './videoAlbums';

/** Gives the way to open the options of one of the member's own videos. */
export function useVideoOptions({ uploadId, url }: VideoFragment, type: VideoType) {
  const { list, deletion } = videoAlbums[type];
  const [deleteVideo] = useAction<unknown, { uploadId: string }>(deletion, {
    refetch: [list],
    awaitRefetch: true,
    logAs: 'Delete video error',
  });

  return () =>
    openOptions('Options', [
      {
        text: 'View video',
        Icon: VideoCameraIcon,
        color: 'blue',
        onPress: () => openModal('VideoURLModal', { videoUrl: url }),
        opensDialog: true,
      },
      { text: 'Delete video', Icon: TrashIcon, color: 'error', onPress: () => deleteVideo({ uploadId }) },
      {
        text: 'Share video',
        Icon: ShareIcon,
        color: 'green',
        onPress: () => navigate('ShareInChatScreen', { shortCode: `@video:${uploadId}` }),
      },
    ]);
}
