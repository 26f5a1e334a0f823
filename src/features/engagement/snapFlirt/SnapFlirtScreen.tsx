import { type ReactNode, useEffect } from 'react';
import { useMeQuery } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { checkSnapFlirtNotification } from '@/core/reminders/scheduledNotifications';
import { ChallengeStar } from '@/features/engagement/challenges/ChallengeStar';
import { useChallengeNotice } from '@/features/engagement/challenges/useChallengeNotice';
import { Pending } from '@/ui/feedback/Pending';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { FlirtMap } from './FlirtMap';
import { NoLocation, NoPhoto } from './gates';

declare module '@/core/navigation/routes' {
  interface Routes {
    SnapFlirtScreen: undefined;
  }
}

export function SnapFlirtScreen() {
  const { me, error: meError, refetchMe } = useMeQuery('network-only');
  const { profile, error: profileError, refetch } = useProfile();
  const { snapFlirts, snapFlirtsDate } = me ?? {};

  useHeader({ right: <HeaderButtons /> });
  useChallengeNotice('snapFlirt', me);
  useEffect(() => {
    void checkSnapFlirtNotification(snapFlirts ?? 0, snapFlirtsDate);
  }, [snapFlirts, snapFlirtsDate]);

  if (!profile) return centred(<Pending error={profileError} onRetry={refetch} />);
  if (!profile.location) return centred(<NoLocation />);
  if (!me && meError) return centred(<Pending error={meError} onRetry={refetchMe} />);
  if (me && !me.profilePhotoUploadId) return centred(<NoPhoto />);
  return <FlirtMap me={me} home={profile.location} />;
}

const centred = (content: ReactNode) => (
  <ScreenWrapper alignItems="center" justifyContent="center" rowGap={20}>
    {content}
  </ScreenWrapper>
);

function HeaderButtons() {
  const track = useTrack();

  function openFilter() {
    track('snapflirt_filter_icon_pressed');
    navigate('FilterScreen');
  }

  function openLocation() {
    track('snapflirt_location_icon_pressed');
    openModal('LocationModal');
  }

  return (
    <Row colGap={10} wrap="nowrap">
      <ChallengeStar challenge="snapFlirt" />
      <HeaderIcon type={HeaderIconType.Filter} onPress={openFilter} />
      <HeaderIcon type={HeaderIconType.Location} onPress={openLocation} />
    </Row>
  );
}
