import { useQuery } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { USER_VIDEOS } from '@/api/main/uploads';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { Picture } from '@/device/pictures/Picture';
import { type Owner, OwnerHeading } from '@/features/media/tiles/OwnerHeading';
import { Tile } from '@/features/media/tiles/Tile';
import { useTileSize } from '@/features/media/tiles/TileGrid';
import { Pending } from '@/ui/feedback/Pending';
import { TiktokIcon } from '@/ui/icons/serviceIcons';
import { CardFeed } from '@/ui/layout/CardFeed';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { StyledText } from '@/ui/text/StyledText';
import { VideoThumbnail } from './VideoThumbnail';

type Props = { user: Owner };

declare module '@/core/navigation/routes' {
  interface Routes {
    UserVideos: Props;
  }
}

type TiktokEntry = { id: string; embed_link: string; cover_image_url: string };

const BESIDE_TILES = 61;
const TWO_GAPS = 4;

export function UserVideos({ user }: Props) {
  const size = useTileSize(BESIDE_TILES);
  const { data, error, refetch } = useQuery(USER_VIDEOS, {
    variables: { username: user.username },
    fetchPolicy: 'network-only',
  });
  const tiktoks = data?.user?.tiktok?.media ?? [];

  return (
    <ScrollScreen>
      <OwnerHeading user={user} size={180} />
      {error && !data && <Pending error={error} onRetry={() => refetch()} />}
      <View style={[styles.grids, { width: 3 * size + TWO_GAPS }]}>
        <CardFeed>
          {data?.user?.videos?.map((video) => (
            <VideoThumbnail
              key={video.uploadId}
              video={video}
              width={size}
              height={1.5 * size}
              borderRadius={4}
              videoUploadId={video.uploadId}
              onPress={() => openModal('VideoURLModal', { videoUrl: video.url })}
            />
          ))}
        </CardFeed>
        {tiktoks.length > 0 && <TiktokVideos media={tiktoks} size={size} />}
      </View>
    </ScrollScreen>
  );
}

function TiktokVideos({ media, size }: { media: readonly TiktokEntry[]; size: number }) {
  const { t } = useLocale();
  return (
    <Col padding={0} paddingTop={20}>
      <Row colGap={10}>
        <TiktokIcon size={38} />
        <StyledText role="heading" size={18} weight={600}>
          {t('TikTok videos')}
        </StyledText>
      </Row>
      <CardFeed>
        {media.map(({ id, embed_link, cover_image_url }) => (
          <Tile
            key={id}
            size={size}
            aria-label={t('TikTok video')}
            onPress={() => openModal('WebViewModal', { url: embed_link })}
          >
            <Picture source={{ uri: cover_image_url }} style={StyleSheet.absoluteFill} />
          </Tile>
        ))}
      </CardFeed>
    </Col>
  );
}

const styles = StyleSheet.create({ grids: { alignSelf: 'center' } });
