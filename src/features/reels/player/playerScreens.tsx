import { ReelFeedType } from '@/api/enums';
import { PAGED_REELS, REELS_FOR_YOU } from '@/api/main/reels';
import type { ReelFragment } from '@/api/types';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { useFilter } from '@/core/stores/useFilter';
import { reelFeeds } from '@/features/reels/feeds';
import type { Translate } from '@/model/translate';
import { ReelPlayer } from './ReelPlayer';

/** `reel` is shown first, before whatever the server sends. */
type Opening = { reel?: ReelFragment };

type FeedProps = Opening & {
  userId?: string;
  username?: string;
  /** No request takes it. */
  groupId?: string;
  feedType?: ReelFeedType;
  index?: number;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ReelsScreen: FeedProps | undefined;
    ReelsForYou: Opening | undefined;
  }
}

function getTitleForFeedType(feedType: ReelFeedType | undefined, username: string | undefined, t: Translate) {
  if (feedType === ReelFeedType.User && username) return username;
  return t((feedType && reelFeeds[feedType].title) ?? 'Unknown');
}

/** Plays one of the server's feeds. */
export function ReelsScreen({ reel, userId, username, feedType, index }: FeedProps) {
  const { t } = useLocale();
  const track = useTrack();
  const safeSearch = useFilter('safeSearch');
  const feed = usePagedList(
    PAGED_REELS,
    { skipReelId: reel?._id, userId, feedType, index, safeSearch },
    { limit: 5, live: false, further: () => ({ index: undefined }) },
  );

  async function loadMore() {
    if (await feed.loadMore()) track('reels_screen_fetch_more');
  }

  return (
    <ReelPlayer
      kind="feed"
      title={getTitleForFeedType(feedType, username, t)}
      feedType={feedType}
      openingId={reel?._id}
      source={{ ...feed, loadMore }}
    />
  );
}

/** Plays the member's own stream, which has no pages: the server is told what is held already. */
export function ReelsForYou({ reel }: Opening) {
  const { t } = useLocale();
  const track = useTrack();
  const safeSearch = useFilter('safeSearch');
  const skipping = (held: ReelFragment[]) => ({
    args: { skipReelIds: (reel ? [reel, ...held] : held).map(({ _id }) => _id), safeSearch },
  });
  const stream = usePagedList(REELS_FOR_YOU, skipping([]), { live: false, further: skipping });

  async function loadMore() {
    track('reels_for_you_fetch_more');
    await stream.loadMore();
  }

  return (
    <ReelPlayer
      kind="forYou"
      title={t('For you')}
      feedType={ReelFeedType.Public}
      openingId={reel?._id}
      source={{ ...stream, loadMore }}
    />
  );
}
