import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import { ME_PRIVATE_VIDEOS, ME_VIDEOS, VIDEO } from '@/api/main/uploads';
import type { VideoFragment, VideoQuery } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { usePoll } from '@/core/client/usePoll';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { Processing } from '@/features/media/tiles/Processing';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';

type Props = {
  video: VideoFragment;
  width: number;
  height: number;
  /** Of the picture. */
  borderRadius?: number;
  onPress: () => void;
  /** Without it the tile never asks whether the video is ready. */
  videoUploadId?: string;
  isPrivateVideo?: boolean;
};

const POLL = { every: 5000, times: 10 };

const isComplete = ({ video }: VideoQuery) => video?.uploadComplete === true;

function usePollUntilComplete({ video, videoUploadId, isPrivateVideo }: Props) {
  const client = useApolloClient();
  usePoll(VIDEO, {
    variables: { uploadId: videoUploadId ?? '' },
    every: videoUploadId && !video.uploadComplete ? POLL.every : null,
    times: POLL.times,
    until: isComplete,
    then(answer) {
      if (isComplete(answer)) void refetchLive(client, [isPrivateVideo ? ME_PRIVATE_VIDEOS : ME_VIDEOS]);
    },
  });
}

/** A video's tile. It holds no player, and takes no press until the video is ready. */
export function VideoThumbnail(props: Props) {
  const { video, width, height, borderRadius = 0, onPress } = props;
  const { t } = useLocale();
  const { colors } = useTheme();
  usePollUntilComplete(props);

  const surface = { width, height, padding: 0, borderRadius: 12, style: styles.tile };
  if (!video.uploadComplete) {
    return (
      <Paper {...surface}>
        <Processing />
      </Paper>
    );
  }

  const touch = { ...surface, 'aria-label': t('Video'), onPress: () => onPress() };
  if (!video.thumbnailUrl) {
    return (
      <PaperTouch {...touch}>
        <ReadableIcon Icon={VideoCameraIcon} size={30} color={colors.blue} />
      </PaperTouch>
    );
  }
  return (
    <PaperTouch {...touch} borderRadius={borderRadius}>
      <Picture
        source={{ uri: video.thumbnailUrl }}
        blurhash={video.thumbnailBlurhash}
        fadeIn={500}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.disc, { width: width / 4, height: width / 4, borderRadius: width / 8 }]}>
        <VideoCameraIcon size={width / 8} color={colors.white} />
      </View>
    </PaperTouch>
  );
}

const styles = StyleSheet.create({
  tile: { justifyContent: 'center', gap: 6, overflow: 'hidden' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
});
