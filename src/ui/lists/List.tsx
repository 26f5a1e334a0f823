import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { showError } from '@/core/toasts';
import { LongList } from '@/device/views/scrolling/LongList';
import type { LongListHandle } from '@/device/views/scrolling/LongList.types';
import { getRefreshControl, usePull } from '@/ui/controls/useRefresh';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { ListCells, type RenderItem } from './ListCells';
import { ListStatus, type StatusProps } from './ListStatus';
import { type ListRow, toRows } from './rows';

export type ListHandle = {
  scrollToTop: (animated?: boolean) => void;
  scrollToEnd: (animated?: boolean) => void;
  /** Does what a pull does, with its indicator, sound and haptic. */
  refresh: () => Promise<void>;
};

export type ListProps<Item> = StatusProps & {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** Its views are handed on to other items: state of their own must reset with the item. */
  renderItem: RenderItem<Item>;
  /** A row is recycled only for its own kind. */
  kindOf?: (item: Item) => string;
  columns?: number;
  /** Whether an item takes a whole row of the grid. */
  isWide?: (item: Item) => boolean;
  /** Between rows and between columns. */
  gap?: number;
  /** Around everything that scrolls. */
  padding?: number;
  /** The blank at the end. Room for the tab bar or the system's bar is added to it. */
  endSpace?: number;
  horizontal?: boolean;
  /** Opens at the last item, and follows new ones unless the member has scrolled away. */
  fromBottom?: boolean;
  header?: ReactNode;
  footer?: ReactNode;
  /** With it the list can be pulled. */
  reload?: () => Promise<unknown>;
  /** A pull gives neither sound nor haptic. */
  silentPull?: boolean;
  /** Shows the pull's indicator for a reload that no pull has started. */
  refreshing?: boolean;
  loadMore?: () => unknown;
  /** How near the end has to be for `loadMore`, in lengths of the list's window. */
  lookAhead?: number;
  /** `left` is how much of the list lies beyond its window. */
  onScroll?: (offset: number, left: number) => void;
  showsScrollBar?: boolean;
  testID?: string;
  ref?: Ref<ListHandle>;
};

const silence = () => {};

// Also in a parent that centres its children.
const FULL_WIDTH = { width: '100%' } as const;

const FROM_BOTTOM = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 0.1,
  animateAutoScrollToBottom: false,
};
// Else what a reload puts first would lie above the upper edge, unseen.
const FROM_TOP = { disabled: true };

/**
 * Any long list or grid, with its states: `<List {...usePagedList(…)} />`, or over a plain array. It fills its
 * parent, which in a dialog needs a height.
 */
export function List<Item>({ ref, items, columns = 1, isWide, ...props }: ListProps<Item>) {
  // What makes the rows is not taken out of `props`: from a rest, the compiler would deal them anew at each drawing.
  const { keyOf, kindOf, renderItem, gap = 0, padding = 0, endSpace = 0 } = props;
  const { horizontal = false, fromBottom, showsScrollBar = false, reload, loadMore, onScroll } = props;
  const scroller = useRef<LongListHandle<ListRow<Item>>>(null);
  const coveredFoot = useCoveredFoot();
  const isEmpty = items.length === 0;
  const rows = toRows(items, columns, isWide);

  // Under items that stay, the failure's box may be far out of sight.
  const [refresh, pulled] = usePull(
    async () => reload?.().catch((error) => isEmpty || showError(error)),
    props.silentPull ? silence : undefined,
  );
  const refreshing = pulled || Boolean(props.refreshing);

  // Without a row there is no end to come near.
  const starved = isEmpty && props.hasMore && !props.loading && !props.loadingMore;
  useEffect(() => {
    if (starved) loadMore?.();
  }, [starved, items, loadMore]);

  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => scroller.current?.scrollToOffset({ offset: 0, animated }),
    scrollToEnd: (animated = true) => scroller.current?.scrollToEnd({ animated }),
    refresh,
  }));

  const room = horizontal
    ? { paddingRight: padding + endSpace }
    : { paddingBottom: padding + endSpace + (fromBottom ? 0 : coveredFoot) };
  return (
    <LongList
      ref={scroller}
      testID={props.testID}
      data={rows}
      keyExtractor={(row) => keyOf(row.items[0])}
      getItemType={(row) => `${row.cells} ${kindOf?.(row.items[0])}`}
      renderItem={({ item: row }) => (
        <ListCells row={row} gap={gap} horizontal={horizontal} renderItem={renderItem} />
      )}
      ListHeaderComponent={<>{props.header}</>}
      ListFooterComponent={
        <>
          <ListStatus {...props} isEmpty={isEmpty} retry={props.retry ?? (reload && refresh)} />
          {props.footer}
        </>
      }
      horizontal={horizontal}
      style={FULL_WIDTH}
      contentContainerStyle={{ padding, ...room }}
      maintainVisibleContentPosition={fromBottom ? FROM_BOTTOM : FROM_TOP}
      refreshControl={reload && !horizontal ? getRefreshControl(refreshing, refresh) : undefined}
      onEndReached={loadMore}
      onEndReachedThreshold={props.lookAhead ?? 2}
      // A browser measures what is read here, so only a list that is followed pays for it.
      onScroll={
        onScroll &&
        (({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          const offset = contentOffset[horizontal ? 'x' : 'y'];
          const length = horizontal ? 'width' : 'height';
          onScroll(offset, contentSize[length] - layoutMeasurement[length] - offset);
        })
      }
      showsVerticalScrollIndicator={showsScrollBar}
      showsHorizontalScrollIndicator={showsScrollBar}
      keyboardShouldPersistTaps="handled"
    />
  );
}
