import { useState } from 'react';
import type { ReelFeedType } from '@/api/enums';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useTheme } from '@/core/theme/useTheme';
import { AddReelButton } from '@/features/reels/AddReelButton';
import { useHeader } from '@/ui/headers/useHeader';
import { Row } from '@/ui/layout/Row';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { DiscoverReelsTabs } from './DiscoverReelsTabs';
import { MyReelsButton, ReelFilterButton } from './reelButtons';
import { ReelsGrid } from './ReelsGrid';

declare module '@/core/navigation/routes' {
  interface Routes {
    DiscoverReelsScreen: undefined;
  }
}

export function DiscoverReelsScreen() {
  const [feed, setFeed] = useState<ReelFeedType>('PUBLIC');
  useHeader({ right: <HeaderButtons /> });
  return (
    <ScreenWrapper padding={0} paddingTop={0} paddingBottom={0}>
      <DiscoverReelsTabs tab={feed} setTab={setFeed} />
      <ReelsGrid key={feed} feedType={feed} />
    </ScreenWrapper>
  );
}

function HeaderButtons() {
  const { gray } = useTheme().colors;
  return (
    <Row colGap={10} wrap="nowrap">
      <ReelFilterButton unlit={{ circleColor: gray, iconColor: 'white' }} />
      <MyReelsButton size={HEADER_ICON_SIZE} />
      <AddReelButton />
    </Row>
  );
}
