import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import type { ReelFragment } from '@/api/types';
import { useLater } from '@/core/timers';
import { pageStyle, usePageTurning } from '@/device/views/pageTurning';
import { useWindowHeight } from '@/ui/layout/windowSize';

type Props = Pick<ScrollViewProps, 'decelerationRate' | 'refreshControl'> & {
  reels: ReelFragment[];
  /** Of the reel in view. */
  place: number;
  onTurn: (place: number) => void;
  renderPage: (reel: ReelFragment, inView: boolean, height: number) => ReactNode;
  empty: ReactNode;
};

const REST_AFTER_DRAG = 600;
/** A page is turned when less than this share of its neighbour shows. */
const NEIGHBOUR_SHARE = 0.2;

/** Not the house's `List`, which can't snap to pages in a browser. */
export function ReelPager({ reels, place, onTurn, renderPage, empty, ...scrolling }: Props) {
  const list = useRef<FlatList<ReelFragment>>(null);
  const later = useLater();
  const [height, setHeight] = useState(useWindowHeight());
  const [locked, setLocked] = useState(false);
  const turning = usePageTurning({ height, locked, onDragEnd: rest });

  function rest() {
    setLocked(true);
    later(() => setLocked(false), REST_AFTER_DRAG);
  }

  // In a browser a covered screen measures 0.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.height > 0 && setHeight(layout.height);

  const keepPlace = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: place * height, animated: false }),
  );
  useEffect(() => keepPlace(), [height]);

  function follow(event: NativeSyntheticEvent<NativeScrollEvent>) {
    turning.onScroll?.(event);
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    const pages = contentOffset.y / height;
    const nearest = Math.round(pages);
    const isTurned = nearest !== place && Math.abs(pages - nearest) < NEIGHBOUR_SHARE;
    // Not while it is covered, nor before a new height has reached the pages.
    if (isTurned && Math.abs(layoutMeasurement.height - height) <= 1) onTurn(nearest);
  }

  return (
    <View style={styles.frame} onLayout={measure}>
      <FlatList
        ref={list}
        testID="reel-pager"
        data={reels}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <View style={[pageStyle, { height }]}>{renderPage(item, index === place, height)}</View>
        )}
        ListEmptyComponent={<View style={[styles.empty, { height }]}>{empty}</View>}
        getItemLayout={(_, index) => ({ length: height, offset: index * height, index })}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={3}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        {...scrolling}
        {...turning}
        onScroll={follow}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, empty: { justifyContent: 'center', padding: 20 } });
