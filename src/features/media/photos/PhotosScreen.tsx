import stockPicture from '@assets/myphotos-header.jpg';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useUiStore } from '@/core/stores/useUiStore';
import { AiPhotoCoach } from '@/features/media/coach/AiPhotoCoach';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { PhotoSheet } from './PhotoSheet';

declare module '@/core/navigation/routes' {
  interface Routes {
    PhotosScreen: undefined;
  }
}

export function PhotosScreen() {
  const { t } = useLocale();
  const me = useMe();
  const coachIsOn = useUiStore('aiPhotoCoach');
  const photo = me?.profilePhoto;
  const coach = <AiPhotoCoach imageUrl={photo?.thumbnailUrl} blurhash={photo?.blurhash ?? ''} />;
  return (
    <HeroScreen
      title={t('My Photos')}
      picture={photo?.url ? { uri: photo.url } : stockPicture}
      blurhash={photo?.blurhash}
      overlay={me?.profilePhotoUploadId && coachIsOn ? coach : null}
    >
      <PhotoSheet type="public" />
    </HeroScreen>
  );
}
