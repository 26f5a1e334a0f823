import { useApolloClient, useQuery } from '@apollo/client/react';
import stockPicture from '@assets/myphotos-header.jpg';
import { ME } from '@/api/main/me';
import { ME_PHOTOS } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { AiPhotoCoach } from '@/features/media/coach/AiPhotoCoach';
import { useTileSize } from '@/features/media/tiles/TileGrid';
import { TileSheet } from '@/features/media/tiles/TileSheet';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Pending } from '@/ui/feedback/Pending';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { StyledText } from '@/ui/text/StyledText';
import { PhotoGrid } from './PhotoGrid';

declare module '@/core/navigation/routes' {
  interface Routes {
    PhotosScreen: undefined;
  }
}

export function PhotosScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const { me, error: meError } = useMeQuery();
  const coachIsOn = useUiStore('aiPhotoCoach');
  const size = useTileSize();
  const { data, error, refetch } = useQuery(ME_PHOTOS, { fetchPolicy: 'network-only' });
  const refreshControl = useRefresh(() => refetch());
  const listError = data ? undefined : error;

  const photo = me?.profilePhoto;
  const coach = <AiPhotoCoach imageUrl={photo?.thumbnailUrl} blurhash={photo?.blurhash ?? ''} />;
  return (
    <HeroScreen
      title={t('My Photos')}
      picture={photo?.url ? { uri: photo.url } : stockPicture}
      blurhash={photo?.blurhash}
      overlay={me?.profilePhotoUploadId && coachIsOn ? coach : null}
    >
      <TileSheet refreshControl={refreshControl}>
        {me && !listError ? (
          <>
            <PhotoGrid
              photos={data?.mePhotos ?? []}
              size={size}
              onAdd={() => openModal('PhotoModal', { type: 'public' })}
            />
            <StyledText align="center" color={colors.gray}>
              {t('These photos are only visible to other members once they are approved.')}
            </StyledText>
          </>
        ) : (
          <Pending error={listError ?? meError} onRetry={() => refetchLive(client, [ME, ME_PHOTOS])} />
        )}
      </TileSheet>
    </HeroScreen>
  );
}
