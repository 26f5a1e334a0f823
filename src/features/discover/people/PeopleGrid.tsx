import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import type { Location, UserCardFragment } from '@/api/types';
import { AdUnitType } from '@/core/ads/adUnits';
import { useMeQuery } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { BannerAd } from '@/features/ads/slots/BannerAd';
import type { Maybe } from '@/model/maybe';
import { useWidth } from '@/ui/layout/windowSize';
import { List, type ListProps } from '@/ui/lists/List';
import { type CardLook, PeopleCardItem } from './PeopleCardItem';
import { COLUMNS, getUserRowHeight, nodesToRows, nodesToRowsBasic, type PeopleRow, RowType } from './rows';

type OfTheList = Omit<
  ListProps<PeopleRow>,
  'items' | 'keyOf' | 'kindOf' | 'renderItem' | 'columns' | 'isWide'
>;

type Props = OfTheList &
  CardLook & {
    items: readonly UserCardFragment[];
    onPress: (user: UserCardFragment) => void;
    /** `wide` fills the window; `inset` has narrower cards, and ad rows between them. */
    layout?: keyof typeof layouts;
    /** Distances count from here, and for null from nowhere. Without it, from the member's own place. */
    location?: Maybe<Location>;
    /** By how much a banner row is narrower than the window. */
    bannerInset?: number;
  };

const GAP = 2;

const layouts = {
  wide: { spare: 2 * GAP, borderRadius: 4, rowsOf: nodesToRowsBasic, entering: FadeIn },
  inset: { spare: 62, borderRadius: 12, rowsOf: nodesToRows, entering: ZoomIn },
};

// A group's ad has nothing to show, and only keeps the banners in their places.
const isDrawn = ({ type }: PeopleRow) => type !== RowType.GroupAd;

/** Members, three to a row, with all that `List` has: `<PeopleGrid {...usePagedList(…)} onPress={…} />`. */
export function PeopleGrid({
  items,
  onPress,
  layout = 'wide',
  location,
  bannerInset,
  plain,
  hideDistance,
  ...list
}: Props) {
  const { me, loading: meLoading } = useMeQuery();
  const { profile, loading: profileLoading } = useProfile();
  const windowWidth = useWidth();
  const { spare, borderRadius, rowsOf, entering } = layouts[layout];
  const width = (windowWidth - spare) / COLUMNS;
  const height = getUserRowHeight(windowWidth);
  const origin = (location === undefined ? profile?.location : location)?.geo?.coordinates;
  const card = { width, height, borderRadius, plain, hideDistance, origin, onPress, viewer: me };
  const rowLook = { height, marginHorizontal: spare / 2 - GAP };

  // The cards' dots and distances depend on the own records.
  const waiting = (!me && meLoading) || (!profile && profileLoading);

  function renderRow({ type, users }: PeopleRow) {
    if (type === RowType.BannerAd) return <BannerRow inset={bannerInset} />;
    return (
      <Animated.View entering={entering} style={[styles.row, rowLook]}>
        {/* Keyed by column, so that a recycled row keeps its views. */}
        {users.map((user, column) => (
          <PeopleCardItem key={column} user={user} {...card} />
        ))}
      </Animated.View>
    );
  }

  return (
    <List
      gap={GAP}
      {...list}
      items={waiting ? [] : rowsOf(items).filter(isDrawn)}
      loading={list.loading || (waiting && items.length > 0)}
      keyOf={({ key }) => key}
      kindOf={({ type }) => String(type)}
      renderItem={renderRow}
    />
  );
}

export function BannerRow({ inset = 20, onLoad }: { inset?: number; onLoad?: () => void }) {
  return (
    <View style={styles.banner}>
      <BannerAd adUnitType={AdUnitType.NearbyBanner} width={useWidth() - inset} onLoad={onLoad} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: GAP },
  banner: { alignItems: 'center', pointerEvents: 'box-none' },
});
