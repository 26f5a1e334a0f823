import { useQuery } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { USER } from '@/api/main/members';
import type { PhotoFragment, VideoFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { Picture } from '@/device/pictures/Picture';
import { OwnerHeading } from '@/features/media/tiles/OwnerHeading';
import { VideoThumbnail } from '@/features/media/videos/VideoThumbnail';
import { Touchable } from '@/ui/controls/Touchable';
import { Pending } from '@/ui/feedback/Pending';
import { useWidth } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';

type Props = { username: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    PrivateMediaScreen: Props;
  }
}

const HEIGHT = 200;

const isVideo = (item: VideoFragment | PhotoFragment): item is VideoFragment => 'thumbnailBlurhash' in item;

export function PrivateMediaScreen({ username }: Props) {
  // Never from the cache: access may have been removed since.
  const { data, error, refetch } = useQuery(USER, { variables: { username }, fetchPolicy: 'network-only' });
  const user = data?.user;

  return user ? (
    <List
      items={[...(user.videos ?? []), ...(user.photos ?? [])].filter(({ isPrivate }) => isPrivate)}
      keyOf={({ uploadId }) => uploadId}
      kindOf={(item) => (isVideo(item) ? 'video' : 'photo')}
      renderItem={(item) => (isVideo(item) ? <PrivateVideo video={item} /> : <PrivatePhoto photo={item} />)}
      header={<OwnerHeading user={user} size={100} />}
      padding={10}
      gap={15}
      endSpace={30}
    />
  ) : (
    <Pending error={error ?? (data && 'Could not load user...')} onRetry={() => refetch()} />
  );
}

function PrivateVideo({ video }: { video: VideoFragment }) {
  const width = useWidth() - 30;
  return (
    <View style={styles.centred}>
      <VideoThumbnail
        video={video}
        width={width}
        height={HEIGHT}
        onPress={() => openModal('VideoURLModal', { videoUrl: video.url })}
      />
    </View>
  );
}

function PrivatePhoto({ photo: { url, thumbnailUrl, blurhash } }: { photo: PhotoFragment }) {
  const { t } = useLocale();
  return (
    <Touchable aria-label={t('Photo')} onPress={() => openModal('ImageViewModal', { imageUrl: url })}>
      <Picture
        source={thumbnailUrl ? { uri: thumbnailUrl } : null}
        blurhash={blurhash}
        style={styles.photo}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  photo: { width: '100%', height: HEIGHT },
});
