import type { DocumentNode, OperationVariables } from '@apollo/client';
import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserCardFragment } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { useAdNetwork } from '@/core/ads/useAdNetwork';
import { usePagedList } from '@/core/client/usePagedList';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { useFilter } from '@/core/stores/useFilter';
import { useFilterChange } from '@/core/stores/useFilterChange';
import { showError } from '@/core/toasts';
import { soundAndHaptic } from '@/ui/controls/useRefresh';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { EndNotice } from './EndNotice';
import { NoPeople } from './NoPeople';
import { BannerRow, PeopleGrid } from './PeopleGrid';

type PeoplePage = { nodes: UserCardFragment[]; maxDistanceInMeters?: number | null };

type Props = {
  /** A paged query of member cards. */
  query: DocumentNode;
  variables?: OperationVariables;
  /** Stands in the list's place until the member has what it takes. The list loads behind it. */
  Gate: ComponentType<{ children: ReactNode }>;
  header?: ReactNode;
  noPeopleTitle?: string;
  pressEvent: string;
  /** The share of presses that try an advert first. */
  adRandom: number;
};

const PAGE_SIZE = 75;
const TOP = 10;
const BANNER_ROOM = 70;

/** A screenful of members under the people filter, page by page, with a banner floating over its top. */
export function FilteredPeople({ query, variables = {}, Gate, header, noPeopleTitle, ...press }: Props) {
  const list = usePagedList<Record<string, PeoplePage>, OperationVariables>(query, variables, {
    limit: PAGE_SIZE,
  });
  const openMember = usePressOnMember(press);
  const filterDate = useFilter('filterDate');
  const { useAds: adsOn } = useAdNetwork();
  const [bannerLoaded, setBannerLoaded] = useState(false);
  const hasItems = list.items.length > 0;
  const hasBanner = hasItems || list.loading;
  // The house banner is there at once, and reports no load.
  const room = hasBanner && (bannerLoaded || !adsOn) ? BANNER_ROOM : TOP;

  useFilterChange(() => {
    soundAndHaptic();
    list.reload().catch((error) => hasItems && showError(error));
  });

  return (
    <ScreenWrapper padding={0} paddingTop={0} paddingBottom={0}>
      <Gate>
        <PeopleGrid
          // Another filter is another list, which is read from its top.
          key={filterDate}
          {...list}
          refreshing={hasItems && list.loading}
          onPress={openMember}
          header={<View style={{ paddingTop: room }}>{hasItems && header}</View>}
          empty={<NoPeople title={noPeopleTitle} />}
          ending={<EndNotice maxDistanceInMeters={list.firstPage?.maxDistanceInMeters} />}
          endSpace={100}
        />
        {hasBanner && (
          <View style={styles.floating}>
            <BannerRow onLoad={() => setBannerLoaded(true)} />
          </View>
        )}
      </Gate>
    </ScreenWrapper>
  );
}

function usePressOnMember({ pressEvent, adRandom }: Pick<Props, 'pressEvent' | 'adRandom'>) {
  const track = useTrack();
  const openMember = useOpenMember();
  const { withInterstitial } = useAdNetworkInterstitial();
  return (user: UserCardFragment) => {
    track(pressEvent);
    withInterstitial(adRandom, () => openMember(user));
  };
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: TOP, left: 0, right: 0, pointerEvents: 'box-none' },
});
