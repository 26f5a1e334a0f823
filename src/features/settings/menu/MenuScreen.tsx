import { useApolloClient } from '@apollo/client/react';
import { ME, ME_PROFILE, ME_PUSH } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { useMeQuery } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { AppBanner } from '@/features/ads/house/AppBanner';
import { AlertPush } from '@/features/notifications/push/AlertPush';
import { usePushCheck } from '@/features/notifications/push/usePushCheck';
import { useLogout } from '@/features/settings/useLogout';
import { useRefresh } from '@/ui/controls/useRefresh';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { editProfile, headerButtons, logoutEntry, menuLines, type MenuPress } from './menuEntries';
import { MenuFooter } from './MenuFooter';
import { MenuLine } from './MenuLine';
import { ProfileTile } from './ProfileTile';

declare module '@/core/navigation/routes' {
  interface Routes {
    Menu: undefined;
  }
}

export function MenuScreen() {
  const client = useApolloClient();
  const { me, error } = useMeQuery();
  const track = useTrack();
  const performLogout = useLogout();
  usePushCheck();

  function press({ feedback = [], event, to }: MenuPress) {
    for (const give of feedback) give();
    track(event);
    to();
  }

  const reload = () => refetchLive(client, [ME, ME_PROFILE, ME_PUSH]);
  const refreshControl = useRefresh(function performRefresh() {
    track('menu_perform_refresh');
    return reload();
  });

  useHeader({
    right: (
      <Row wrap="nowrap" colGap={10}>
        {headerButtons.map((button) => (
          <HeaderIcon key={button.type} type={button.type} onPress={() => press(button)} />
        ))}
      </Row>
    ),
  });

  return (
    <ScrollScreen refreshControl={refreshControl}>
      {error && !me && <ErrorAlert error={error} onRetry={reload} />}
      <ProfileTile onEdit={() => press(editProfile)} />
      <AlertPush />
      {menuLines(me?.username ?? '').map((entries, place) => (
        <MenuLine key={place} entries={entries} onPress={press} />
      ))}
      <AppBanner />
      <MenuLine entries={[logoutEntry(performLogout)]} onPress={press} />
      <MenuFooter />
    </ScrollScreen>
  );
}
