/*
 * Shows a strip of members who are live, followed by promoted reels, with an extra tile that opens
 * the member's own reels. `useTiles` runs both queries and merges their answers into one list,
 * which `CardStrip` draws through `renderTile`. Both are asked again on a timer of three minutes
 * and from `useFilterChange`. Pressing a member's picture or the button over it joins that stream.
 */
import { useQuery } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { GET_LIVE_STREAMING_USERS } from '@/api/main/live';
import { PAGED_REELS } from '@/api/main/reels';
import type { ReelFragment, UserListFragment } from '@/api/types';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { REELS_AMOUNT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useFilter } from '@/core/stores/useFilter';
import { useFilterChange } from '@/core/stores/useFilterChange';
import { useTheme } from '@/core/theme/useTheme';
import { useRepeat } from '@/core/timers';
import { MINUTE } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { getNameForUser } from '@/model/member/names';
import { Touchable } from '@/ui/controls/Touchable';
import { CardStrip } from '@/ui/lists/CardStrip';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import {
  ADD_REEL_GLYPH,
  openMyReels,
  PromoteReelItem,
  PromoteReelSkeleton,
} from '@/ui/widgets/PromoteReelItem';
import { LiveButton } from './LiveButton';
import { useLive } from './useLive';

export const LIVE_STREAMING_AMOUNT = 10;
const SIZE = 90;
export const LIVE_STRIP_HEIGHT = SIZE;
const RING = 6;
const RELOAD_EVERY = 3 * MINUTE;

/**
 * A tile carries a member or a reel; when its entry came back empty it has neither, and is drawn
 * as a skeleton.
 */
type Tile = { key: string; member?: Maybe<UserListFragment>; reel?: Maybe<ReelFragment> };

/** Who is live now, then the promoted reels. Each list keeps its last answer when a request fails. */
function useTiles(): Tile[] {
  const safeSearch = useFilter('safeSearch');
  const members = useQuery(GET_LIVE_STREAMING_USERS, {
    fetchPolicy: 'network-only',
    variables: { limit: LIVE_STREAMING_AMOUNT },
  });
  const reels = useQuery(PAGED_REELS, {
    fetchPolicy: 'network-only',
    variables: { page: 1, limit: REELS_AMOUNT, safeSearch, feedType: 'PROMOTED' },
  });
  useLoggedFailure('PAGED_REELS', reels.error);

  // `allSettled` does not reject when a request fails, so the other one still finishes and the
  // timer gets no error.
  const reload = () => Promise.allSettled([members.refetch(), reels.refetch()]);
  useFilterChange(reload);
  // Not the client's `pollInterval`, which ends for good once the list around the strip has rested.
  useRepeat(reload, RELOAD_EVERY);

  const whoIsLive = members.data ?? members.previousData;
  // Whoever is live would push the reels aside, away from under a finger.
  if (!whoIsLive && members.loading) return [];
  // If the first request for members failed, this is empty and the reels are shown alone.
  const live = whoIsLive?.getLiveStreamingUsers ?? [];
  // A change of `safeSearch` empties `data` until the new page arrives; `previousData` keeps the
  // old reels on show meanwhile.
  const promoted: Maybe<ReelFragment>[] = (reels.data ?? reels.previousData)?.pagedReels.nodes ?? [];
  // An empty entry gets its place in the list as its key, such as "no reel 2", so that several of
  // them stay distinct.
  return [
    ...live.map((member, place) => ({ key: member?._id ?? `no member ${place}`, member })),
    ...promoted.map((reel, place) => ({ key: reel?._id ?? `no reel ${place}`, reel })),
  ];
}

export function LiveUsers() {
  const { t } = useLocale();
  return (
    <CardStrip
      testID="live-users"
      height={SIZE}
      gap={8}
      items={useTiles()}
      keyOf={({ key }) => key}
      kindOf={({ reel }) => (reel ? 'reel' : 'member')}
      renderItem={renderTile}
      add={{ label: t('My Video Reels'), glyph: ADD_REEL_GLYPH, onPress: openMyReels, top: 15 }}
    />
  );
}

function renderTile({ member, reel }: Tile) {
  if (member) return <LiveMember member={member} />;
  if (!reel) return <PromoteReelSkeleton size={80} borderWidth={4} />;
  return (
    <Animated.View entering={ZoomIn}>
      <PromoteReelItem reel={reel} size={SIZE} borderWidth={RING} />
    </Animated.View>
  );
}

/**
 * The button joins the same stream as the picture, and both hand on an empty string for a missing
 * username.
 */
function LiveMember({ member }: { member: UserListFragment }) {
  const { colors } = useTheme();
  const { joinLiveStream } = useLive();
  return (
    <Animated.View entering={ZoomIn} exiting={ZoomOut}>
      <Touchable
        aria-label={`LIVE: ${getNameForUser(member)}`}
        activeOpacity={0.6}
        onPress={() => joinLiveStream(member._id, member.username ?? '')}
      >
        <MemberAvatar
          member={member}
          size={SIZE}
          borderWidth={RING}
          borderGradient={colors.gradientPrimary}
        />
      </Touchable>
      <View style={styles.overPicture}>
        <LiveButton text="LIVE" height={20} userId={member._id} username={member.username} />
      </View>
    </Animated.View>
  );
}

/**
 * With `box-none` the layer over the picture takes no presses itself, only its button does, so the
 * rest of the picture stays pressable.
 */
const styles = StyleSheet.create({
  overPicture: { position: 'absolute', top: 0, width: SIZE, alignItems: 'center', pointerEvents: 'box-none' },
});
