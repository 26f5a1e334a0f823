import { useApolloClient } from '@apollo/client/react';
import stockPicture from '@assets/myphotos-header.jpg';
import ArrowRightStartOnRectangleIcon from 'react-native-heroicons/outline/ArrowRightStartOnRectangleIcon';
import { ME, ME_PROFILE } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMe, useMeQuery } from '@/core/members/useMe';
import { useLogout } from '@/features/settings/useLogout';
import { useRefresh } from '@/ui/controls/useRefresh';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { LinkRow } from '@/ui/lists/LinkList';
import { DeletionCard, FactCards, PauseCard } from './cards';

declare module '@/core/navigation/routes' {
  interface Routes {
    MyAccountScreen: undefined;
  }
}

export function MyAccountScreen() {
  const { t } = useLocale();
  const client = useApolloClient();
  // The picture needn't wait for the fresh record.
  const photo = useMe()?.profilePhoto;
  const { me, error } = useMeQuery('network-only');
  const performLogout = useLogout();
  const reload = () => refetchLive(client, [ME, ME_PROFILE]);
  const refreshControl = useRefresh(reload);

  return (
    <HeroScreen
      title={t('My Account')}
      picture={photo?.url ? { uri: photo.url } : stockPicture}
      blurhash={photo?.blurhash}
    >
      <ScrollScreen startSpace={20} refreshControl={refreshControl}>
        {error && !me ? (
          <ErrorAlert error={error} onRetry={reload} />
        ) : (
          <>
            <FactCards me={me} />
            <PauseCard me={me} />
          </>
        )}
        <DeletionCard />
        <LinkRow title="Log Out" Icon={ArrowRightStartOnRectangleIcon} onPress={performLogout} />
      </ScrollScreen>
    </HeroScreen>
  );
}
