import { useApolloClient, useQuery } from '@apollo/client/react';
import stockPicture from '@assets/myphotos-header.jpg';
import { ScrollView } from 'react-native';
import { ME } from '@/api/main/me';
import { ME_PHOTOS } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { AiPhotoCoach } from '@/features/media/coach/AiPhotoCoach';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Pending } from '@/ui/feedback/Pending';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { PhotoGrid } from './PhotoGrid';

declare module '@/core/navigation/routes' {
  interface Routes {
    PhotosScreen: undefined;
  }
}

/** The sheet's padding on both sides, and two gaps. */
const BESIDE_TILES = 24;

export function PhotosScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const { me, error: meError } = useMeQuery();
  const coachIsOn = useUiStore('aiPhotoCoach');
  // Rounded down, or a phone's rounding to pixels could push the third tile into the next row.
  const size = Math.floor((useWidth() - BESIDE_TILES) / 3);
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
      <ScrollView refreshControl={refreshControl} showsVerticalScrollIndicator={false}>
        <ScreenWrapper height="auto" paddingTop={20} rowGap={20}>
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
        </ScreenWrapper>
      </ScrollView>
    </HeroScreen>
  );
}
