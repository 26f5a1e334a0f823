import Animated, { ZoomIn } from 'react-native-reanimated';
import type { ReelFeedType } from '@/api/enums';
import type { ReelFragment } from '@/api/types';
import { DiscoverReelItem } from '@/features/reels/cards/DiscoverReelItem';
import { useWidth } from '@/ui/layout/windowSize';
import { List, type ListProps } from '@/ui/lists/List';

type Props = Omit<ListProps<ReelFragment>, 'keyOf' | 'renderItem' | 'columns'> & {
  feedType: ReelFeedType;
  gap: number;
  padding: number;
  borderRadius?: number;
  zoomsIn?: boolean;
  onOpenVideo?: () => void;
};

/** A list of reels, two to a row. */
export function ReelRows({ feedType, gap, padding, borderRadius, zoomsIn, onOpenVideo, ...list }: Props) {
  const width = (useWidth() - 2 * padding - gap) / 2;

  function drawCell(reel: ReelFragment) {
    const cell = (
      <DiscoverReelItem
        reel={reel}
        feedType={feedType}
        width={width}
        height={1.5 * width}
        borderRadius={borderRadius}
        onOpenVideo={onOpenVideo}
      />
    );
    return zoomsIn ? <Animated.View entering={ZoomIn}>{cell}</Animated.View> : cell;
  }

  return (
    <List
      {...list}
      testID="reels-grid"
      keyOf={({ _id }) => _id}
      renderItem={drawCell}
      columns={2}
      gap={gap}
      padding={padding}
      endSpace={100}
    />
  );
}
