import { useState } from 'react';
import type { ReelFeedType } from '@/api/enums';
import { openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { NotifBell } from '@/features/notifications/NotifBell';
import { DiscoverReelsTabs } from '@/features/reels/grid/DiscoverReelsTabs';
import { ReelFilterButton } from '@/features/reels/grid/reelButtons';
import { ReelsGrid } from '@/features/reels/grid/ReelsGrid';
import { GuideBulb } from '@/ui/headers/GuideBulb';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { Row } from '@/ui/layout/Row';
import { AboveReels } from './AboveReels';
import { useStartUp } from './useStartUp';

declare module '@/core/navigation/routes' {
  interface Routes {
    ReelsHome: undefined;
  }
}

export function ReelsHomeScreen() {
  const [feed, setFeed] = useState<ReelFeedType>('PUBLIC');
  const tabBarVisible = useUiStore('tabBarVisible');
  useHeader({ right: <HeaderButtons /> });
  useStartUp();

  return (
    <>
      {tabBarVisible && <DiscoverReelsTabs tab={feed} setTab={setFeed} />}
      <ReelsGrid key={feed} feedType={feed} header={<AboveReels />} autoRefresh inTabScreen />
    </>
  );
}

function HeaderButtons() {
  return (
    <Row colGap={10} wrap="nowrap">
      <GuideBulb />
      <HeaderIcon type="Location" onPress={() => openModal('LocationModal')} />
      <ReelFilterButton fetchPolicy="cache-first" />
      <NotifBell />
    </Row>
  );
}
