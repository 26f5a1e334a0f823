import type { ReelFeedType } from '@/api/enums';
import type { TextKey } from '@/model/translate';
import type { Glyph } from '@/ui/icons/CustomIcon';

type Feed = {
  /** Of its tab, if it has one. */
  glyph?: Glyph;
  /** For a glyph that fills its box more than the others. */
  glyphSize?: number;
  /** Under its tab while it is selected. */
  label?: TextKey;
  /** In the header of a player. */
  title: TextKey;
  empty: TextKey;
};

export const reelFeeds: Record<ReelFeedType, Feed> = {
  PUBLIC: {
    glyph: { iconLib: 'MaterialIcons', iconName: 'home' },
    title: 'For you',
    empty: 'No public videos found',
  },
  MOST_VIEWED: {
    glyph: { iconLib: 'Ion', iconName: 'play-outline' },
    label: 'Most Viewed',
    title: 'Most viewed',
    empty: 'No videos found',
  },
  MOST_LIKED: {
    glyph: { iconLib: 'Ion', iconName: 'heart-outline' },
    label: 'Most Liked',
    title: 'Most liked',
    empty: 'No videos found',
  },
  MOST_COMMENTED: {
    glyph: { iconLib: 'FontAwesome', iconName: 'comments-o' },
    label: 'Most Commented',
    title: 'Most commented',
    empty: 'No videos found',
  },
  FOLLOWING: {
    glyph: { iconLib: 'SimpleLineIcons', iconName: 'user-following' },
    glyphSize: 19.2,
    label: 'Following',
    title: 'Following',
    empty: 'No videos from users you follow found',
  },
  SAVED: {
    glyph: { iconLib: 'Ion', iconName: 'bookmarks-outline' },
    label: 'Bookmarked',
    title: 'Bookmarked',
    empty: 'No saved videos found',
  },
  PROMOTED: { title: 'Unknown', empty: 'No videos found' },
  GROUP: { title: 'Group videos', empty: 'No group videos found' },
  USER: { title: "User's videos", empty: 'No user videos found' },
};
