import { useApolloClient, useFragment } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { REEL_FRAGMENT } from '@/api/fragments';
import type { ReelFragment } from '@/api/types';
import type { PagedList } from '@/core/client/usePagedList';
import { useTrack } from '@/core/members/useTrack';
import { countView } from './countView';
import { type PlayerKind, playerKinds } from './playerKinds';

export type ReelSource = Omit<PagedList<{ reels: ReelFragment[] }>, 'firstPage' | 'loadMore'> & {
  loadMore: () => Promise<void>;
};

/** More are asked for when no more than these follow the reel in view. */
const REELS_AHEAD = 2;

function useHeldReels(openingId: string | undefined, items: ReelFragment[]) {
  const opening = useFragment({
    fragment: REEL_FRAGMENT,
    fragmentName: 'ReelFragment',
    from: openingId ? { __typename: 'Reel', _id: openingId } : null,
  });
  return opening.complete ? [opening.data, ...items.filter(({ _id }) => _id !== openingId)] : items;
}

/** A player's reels and the place in view, which can be that of a failure after the last reel. It counts the views, and keeps some reels ahead. */
export function usePlaylist(kind: PlayerKind, openingId: string | undefined, source: ReelSource) {
  const client = useApolloClient();
  const track = useTrack();
  const isFocused = useIsFocused();
  const reels = useHeldReels(openingId, source.items);
  const [turnedTo, setTurnedTo] = useState(0);
  const [turnedPastEnd, setTurnedPastEnd] = useState(false);
  const { firstPageAt, answeredAt, hasMore, loading, loadingMore, error } = source;
  const busy = loading || loadingMore;
  // A failure has its own page after the last reel. A member who is on it stays there while it is tried again.
  const endsInFailure = Boolean(error) || (busy && turnedPastEnd && turnedTo >= reels.length);
  const lastPlace = endsInFailure ? reels.length : reels.length - 1;
  const place = Math.max(0, Math.min(turnedTo, lastPlace));
  const inView = reels[place];
  const isReel = inView !== undefined;
  const answered = firstPageAt ?? answeredAt !== undefined;

  const countInView = useEffectEvent(() => inView && countView(client, kind, inView._id));
  useEffect(() => {
    if (answered && isFocused) countInView();
  }, [answered, isFocused, isReel]);

  const needsMore = hasMore && !busy && !error && reels.length - 1 - place <= REELS_AHEAD;
  const loadMore = useEffectEvent(source.loadMore);
  useEffect(() => {
    if (needsMore) void loadMore();
  }, [needsMore, reels.length]);

  function turnTo(next: number) {
    const reel = reels[next];
    setTurnedTo(next);
    setTurnedPastEnd(!reel);
    if (!reel || !(reel.uploadComplete || playerKinds[kind].countsUnfinished)) return;
    countView(client, kind, reel._id, () => track('video_viewed', { id: reel._id }));
  }

  return { reels, place, turnTo, endsInFailure, mayStart: Boolean(answered) };
}
