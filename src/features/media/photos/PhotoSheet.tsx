import { useApolloClient, useQuery } from '@apollo/client/react';
import { ME } from '@/api/main/me';
import { ME_PHOTOS, ME_PRIVATE_PHOTOS } from '@/api/main/uploads';
import type { PhotoFragment } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useTileSize } from '@/features/media/tiles/TileGrid';
import { TileSheet } from '@/features/media/tiles/TileSheet';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Pending } from '@/ui/feedback/Pending';
import { StyledText } from '@/ui/text/StyledText';
import { PhotoGrid } from './PhotoGrid';

const albums = {
  public: {
    list: ME_PHOTOS,
    canPull: true,
    note: 'These photos are only visible to other members once they are approved.',
  },
  private: {
    list: ME_PRIVATE_PHOTOS,
    canPull: false,
    note: 'These photos are only accessible by users that you have given access to.',
  },
} as const;

/** The member's own photos of one album, under the picture of their screen. */
export function PhotoSheet({ type }: { type: keyof typeof albums }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const size = useTileSize();
  const { list, canPull, note } = albums[type];
  const { me, error: meError } = useMeQuery();
  const { data, error, refetch } = useQuery<Record<string, PhotoFragment[]>>(list, {
    fetchPolicy: 'cache-and-network',
  });
  const refreshControl = useRefresh(() => refetch());
  const listError = data ? undefined : error;

  return (
    <TileSheet refreshControl={canPull ? refreshControl : undefined}>
      {me && !listError ? (
        <>
          <PhotoGrid
            photos={data && Object.values(data).flat()}
            size={size}
            onAdd={() => openModal('PhotoModal', { type })}
          />
          <StyledText align="center" color={colors.gray}>
            {t(note)}
          </StyledText>
        </>
      ) : (
        <Pending error={listError ?? meError} onRetry={() => refetchLive(client, [ME, list])} />
      )}
    </TileSheet>
  );
}
