import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import type { ReelFragment } from '@/api/types';
import { useLater } from '@/core/timers';
import { pageStyle, usePageTurning } from '@/device/views/scrolling/pageTurning';
import { useWindowHeight } from '@/ui/layout/windowSize';

export type PageProps = {
  height: number;
  inView: boolean;
  /** Comes after the page at rest. */
  isNext: boolean;
};

type Props = Pick<ScrollViewProps, 'decelerationRate' | 'refreshControl'> & {
  reels: ReelFragment[];
  /** Of the page in view. */
  place: number;
  onTurn: (place: number) => void;
  renderPage: (reel: ReelFragment, props: PageProps) => ReactNode;
  /** A page of its own after the last reel. */
  foot: ReactNode;
};

const REST_AFTER_DRAG = 600;
/** A page is turned when less than this share of its neighbour shows. */
const NEIGHBOUR_SHARE = 0.2;
/** So long the new page's video has the device to itself. */
const NEIGHBOURS_DELAY = 300;

/** The place whose neighbours are drawn. */
function useSettled(place: number) {
  const [settled, setSettled] = useState(place);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(place), NEIGHBOURS_DELAY);
    return () => clearTimeout(timer);
  }, [place]);
  return settled;
}

/**
 * Every reel up to the next has a frame, and only those around the view are filled. A virtual list would not do: a browser
 * snaps to its spacer, and follows that when it moves.
 */
export function ReelPager({ reels, place, onTurn, renderPage, foot, ...scrolling }: Props) {
  const list = useRef<ScrollView>(null);
  const later = useLater();
  const [height, setHeight] = useState(useWindowHeight());
  const [locked, setLocked] = useState(false);
  const settled = useSettled(place);
  // It ends at the next page, since on a busy device a browser's fling can pass a page that should stop it.
  const framed = reels.slice(0, Math.max(settled + 1, place) + 1);
  const turning = usePageTurning({ height, locked, onDragEnd: rest });

  function rest() {
    setLocked(true);
    later(() => setLocked(false), REST_AFTER_DRAG);
  }

  // In a browser a covered screen measures 0.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.height > 0 && setHeight(layout.height);

  const keepPlace = useEffectEvent(() => list.current?.scrollTo({ y: place * height, animated: false }));
  useEffect(() => keepPlace(), [height]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const pages = contentOffset.y / height;
    const nearest = Math.round(pages);
    const isTurned = nearest !== place && Math.abs(pages - nearest) < NEIGHBOUR_SHARE;
    // Not while it is covered, nor before a new height has reached the pages.
    if (isTurned && Math.abs(layoutMeasurement.height - height) <= 1) onTurn(nearest);
  }

  return (
    <View style={styles.frame} onLayout={measure}>
      <ScrollView
        ref={list}
        testID="reel-pager"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        {...scrolling}
        {...turning}
        onScroll={follow}
      >
        {framed.map((reel, index) => (
          <View key={reel._id} style={[pageStyle, { height }]}>
            {(index === place || Math.abs(index - settled) <= 1) &&
              renderPage(reel, { height, inView: index === place, isNext: index === settled + 1 })}
          </View>
        ))}
        {foot && framed.length === reels.length && (
          <View style={[pageStyle, styles.foot, { height }]}>{foot}</View>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, foot: { justifyContent: 'center', padding: 20 } });
