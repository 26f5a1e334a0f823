import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReelFeedType } from '@/api/enums';
import { PAGED_REELS } from '@/api/main/reels';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useFilter } from '@/core/stores/useFilter';
import { useUiStore } from '@/core/stores/useUiStore';
import { reelFeeds } from '@/features/reels/feeds';
import { REELS_PAGE_SIZE } from '@/features/reels/home/askForReelsAhead';
import type { ListHandle } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { FloatingButtons } from './FloatingButtons';
import { buttonsShowAfter, isRefreshDue } from './gridRules';
import { ReelRows } from './ReelRows';

type Props = {
  feedType: ReelFeedType;
  header?: ReactNode;
  /** A press on the home tab reloads a feed that has grown old. */
  autoRefresh?: boolean;
  /** Scrolling down hides the floating buttons. */
  inTabScreen?: boolean;
};

/** One feed of reels. Give it the feed as its `key`, so that another one starts at the top. */
export function ReelsGrid({ feedType, header, autoRefresh, inTabScreen }: Props) {
  const { t } = useLocale();
  const safeSearch = useFilter('safeSearch');
  const feed = usePagedList(PAGED_REELS, { feedType, safeSearch }, { limit: REELS_PAGE_SIZE });
  const busy = feed.loading || feed.loadingMore;
  const { list, noteOpening } = useAutoRefresh(!!autoRefresh && !busy, feed.answeredAt);
  const { buttonsVisible, followScroll } = useButtonsOnScroll(busy);
  const tabBarVisible = useUiStore('tabBarVisible');

  return (
    <View style={styles.fill}>
      <ReelRows
        {...feed}
        ref={list}
        feedType={feedType}
        gap={2}
        padding={1}
        borderRadius={4}
        header={header}
        empty={
          <StyledText align="center" style={styles.empty}>
            {t(reelFeeds[feedType].empty)}
          </StyledText>
        }
        onOpenVideo={noteOpening}
        onScroll={inTabScreen ? followScroll : undefined}
      />
      {!busy && tabBarVisible && buttonsVisible && <FloatingButtons />}
    </View>
  );
}

function useAutoRefresh(enabled: boolean, answeredAt: Date | undefined) {
  const list = useRef<ListHandle>(null);
  const openedAt = useRef(0);
  const pressedAt = useUiStore('lastVideoFeedRefresh');

  useEffect(() => {
    const due = enabled && isRefreshDue({ pressedAt, answeredAt, openedAt: openedAt.current });
    if (due) void list.current?.refresh();
  }, [enabled, pressedAt, answeredAt]);

  function noteOpening() {
    openedAt.current = Date.now();
  }
  return { list, noteOpening };
}

function useButtonsOnScroll(busy: boolean) {
  const [buttonsVisible, setButtonsVisible] = useState(true);
  const lastOffset = useRef(0);

  function followScroll(offset: number) {
    const from = lastOffset.current;
    lastOffset.current = offset;
    if (!busy) setButtonsVisible((shown) => buttonsShowAfter(shown, from, offset));
  }
  return { buttonsVisible, followScroll };
}

const styles = StyleSheet.create({ fill: { flex: 1 }, empty: { marginTop: 50, paddingHorizontal: 20 } });
