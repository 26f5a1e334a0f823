import { useQuery } from '@apollo/client/react';
import publicPicture from '@assets/myvideos-header.jpg';
import privatePicture from '@assets/privatevideos-header.jpg';
import type { VideoFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { AccessCog } from '@/features/media/private/AccessCog';
import { BareTile } from '@/features/media/tiles/Tile';
import { TileGrid, useTileSize } from '@/features/media/tiles/TileGrid';
import { TileSheet } from '@/features/media/tiles/TileSheet';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { StyledText } from '@/ui/text/StyledText';
import { useVideoOptions } from './useVideoOptions';
import { videoAlbums, type VideoType } from './videoAlbums';
import { VideoFiller } from './VideoFiller';
import { VideoThumbnail } from './VideoThumbnail';

declare module '@/core/navigation/routes' {
  interface Routes {
    PrivateVideosScreen: undefined;
    VideosScreen: undefined;
  }
}

const looks = {
  private: { title: 'Private Videos', picture: privatePicture, corner: <AccessCog />, note: null },
  public: { title: 'My Videos', picture: publicPicture, corner: null, note: <ReelNote /> },
} as const;

export const PrivateVideosScreen = () => <OwnVideos type="private" />;
export const VideosScreen = () => <OwnVideos type="public" />;

function OwnVideos({ type }: { type: VideoType }) {
  const { t } = useLocale();
  const size = useTileSize();
  const { title, note, ...header } = looks[type];
  const { data, error, refetch } = useQuery<Record<string, VideoFragment[]>>(videoAlbums[type].list, {
    fetchPolicy: 'cache-and-network',
  });
  const videos = Object.values(data ?? {}).flat();

  return (
    <HeroScreen {...header} title={t(title)} height={200} pictureHeight={370} shaded={false}>
      <TileSheet>
        {error && !data ? (
          <Pending error={error} onRetry={() => refetch()} />
        ) : (
          <TileGrid
            filler={
              data ? (
                <VideoFiller size={size} onPress={() => openModal('VideoUploadModal', { type })} />
              ) : (
                <BareTile size={size} />
              )
            }
          >
            {videos.map((video) => (
              <OwnVideo key={video.uploadId} video={video} type={type} size={size} />
            ))}
          </TileGrid>
        )}
        {note}
      </TileSheet>
    </HeroScreen>
  );
}

function OwnVideo({ video, type, size }: { video: VideoFragment; type: VideoType; size: number }) {
  const showOptions = useVideoOptions(video, type);
  return (
    <VideoThumbnail
      video={video}
      width={size}
      height={1.5 * size}
      borderRadius={4}
      videoUploadId={video.uploadId}
      isPrivateVideo={type === 'private'}
      onPress={showOptions}
    />
  );
}

function ReelNote() {
  const { t } = useLocale();
  return (
    <Col paddingTop={0} rowGap={20} alignItems="center">
      <StyledText align="center">
        {t(
          'These videos will be shown in your profile. To add videos for the public video clips, add a Reel.',
        )}
      </StyledText>
      <Button kind="primary" title={t('Add Video Reel')} onPress={() => navigate('AddReelScreen')} />
    </Col>
  );
}
