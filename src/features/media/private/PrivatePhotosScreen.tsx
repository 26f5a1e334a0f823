import { useApolloClient, useQuery } from '@apollo/client/react';
import picture from '@assets/private-photos.jpg';
import { ME } from '@/api/main/me';
import { ME_PRIVATE_PHOTOS } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { PhotoGrid } from '@/features/media/photos/PhotoGrid';
import { useTileSize } from '@/features/media/tiles/TileGrid';
import { TileSheet } from '@/features/media/tiles/TileSheet';
import { Pending } from '@/ui/feedback/Pending';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { StyledText } from '@/ui/text/StyledText';
import { AccessCog } from './AccessCog';

declare module '@/core/navigation/routes' {
  interface Routes {
    PrivatePhotosScreen: undefined;
  }
}

export function PrivatePhotosScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const size = useTileSize();
  const { me, error: meError } = useMeQuery();
  const { data, error } = useQuery(ME_PRIVATE_PHOTOS, { fetchPolicy: 'network-only' });
  const listError = data ? undefined : error;

  return (
    <HeroScreen title={t('Private Photos')} picture={picture} shaded={false} corner={<AccessCog />}>
      <TileSheet>
        {me && !listError ? (
          <PhotoGrid
            photos={data?.mePrivatePhotos ?? []}
            size={size}
            onAdd={() => openModal('PhotoModal', { type: 'private' })}
          />
        ) : (
          <Pending
            error={listError ?? meError}
            onRetry={() => refetchLive(client, [ME, ME_PRIVATE_PHOTOS])}
          />
        )}
        <StyledText align="center" color={colors.gray}>
          {t('These photos are only accessible by users that you have given access to.')}
        </StyledText>
      </TileSheet>
    </HeroScreen>
  );
}
