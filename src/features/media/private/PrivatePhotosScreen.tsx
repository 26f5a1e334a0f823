import picture from '@assets/private-photos.jpg';
import { useLocale } from '@/core/language/useLocale';
import { PhotoSheet } from '@/features/media/photos/PhotoSheet';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { AccessCog } from './AccessCog';

declare module '@/core/navigation/routes' {
  interface Routes {
    PrivatePhotosScreen: undefined;
  }
}

export function PrivatePhotosScreen() {
  const { t } = useLocale();
  return (
    <HeroScreen title={t('Private Photos')} picture={picture} shaded={false} corner={<AccessCog />}>
      <PhotoSheet type="private" />
    </HeroScreen>
  );
}
