import { useApolloClient } from '@apollo/client/react';
import { ADD_FOLLOW, REMOVE_FOLLOW } from '@/api/main/members';
import { ADD_SAVED_REEL, REACT_TO_REEL, REMOVE_SAVED_REEL } from '@/api/main/reels';
import { MARK_REEL_EXPLICIT } from '@/api/moderator';
import type { ReelFragment, UserReelFragment } from '@/api/types';
import { changeRecord } from '@/core/client/changeRecord';
import { runAction, useAction } from '@/core/client/useAction';
import { useTrack } from '@/core/members/useTrack';
import { useLater } from '@/core/timers';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useReview } from '@/core/useReview';
import { hapticImpactLight } from '@/device/system/haptics';

const REVIEW_DELAY = 1000;

const marks = {
  like: { flag: 'meLiked', count: 'totalLikes' },
  save: { flag: 'bookmarked', count: 'bookmarkCount' },
} as const;

/** Flips a like or a save and its count at once, and takes both back when `send` gives no answer. */
function useMark(reel: ReelFragment, mark: keyof typeof marks, send: (on: boolean) => Promise<unknown>) {
  const client = useApolloClient();
  const [attempt] = useOneAtATime();
  const { flag, count } = marks[mark];

  async function flip() {
    const on = !reel[flag];
    const before = { [flag]: reel[flag], [count]: reel[count] };
    const after = { [flag]: on, [count]: Math.max(0, (reel[count] ?? 0) + (on ? 1 : -1)) };
    changeRecord(client, reel, after);
    // Again after a success: a page that came meanwhile has brought the old values.
    changeRecord(client, reel, (await send(on)) ? after : before);
  }
  return () => attempt(flip);
}

function useCheer() {
  const later = useLater();
  const { check } = useReview();
  return () => {
    hapticImpactLight();
    later(check, REVIEW_DELAY);
  };
}

export function useLike(reel: ReelFragment) {
  const client = useApolloClient();
  const track = useTrack();
  const cheer = useCheer();
  return useMark(reel, 'like', (like) => {
    cheer();
    const onSuccess = () => track('video_like_tapped', { like });
    return runAction(client, REACT_TO_REEL, { reelId: reel._id, like }, { onSuccess });
  });
}

export function useSave(reel: ReelFragment) {
  const client = useApolloClient();
  const track = useTrack();
  const cheer = useCheer();
  return useMark(reel, 'save', (save) => {
    const reelId = reel._id;
    const onSuccess = () => track(save ? 'video_saved_tapped' : 'video_saved_removed_tapped');
    if (!save) return runAction(client, REMOVE_SAVED_REEL, { reelId }, { onSuccess });
    cheer();
    return runAction(client, ADD_SAVED_REEL, { reelId }, { onSuccess });
  });
}

export function useFollow(owner: UserReelFragment) {
  const track = useTrack();
  const client = useApolloClient();
  const value = !owner.isFollowing;

  function onSuccess() {
    changeRecord(client, owner, { isFollowing: value });
    track('video_follow_tapped', { value });
  }
  const [follow] = useAction(ADD_FOLLOW, { onSuccess });
  const [unfollow] = useAction(REMOVE_FOLLOW, { onSuccess });

  return () => {
    if (value) hapticImpactLight();
    return (value ? follow : unfollow)({ userId: owner._id });
  };
}

export function useMarkExplicit(reel: ReelFragment) {
  const track = useTrack();
  const client = useApolloClient();
  const value = !reel.explicit;
  const [mark] = useAction(MARK_REEL_EXPLICIT, {
    success: value ? 'Reel marked as explicit' : 'Reel marked as non-explicit',
    onSuccess() {
      changeRecord(client, reel, { explicit: value });
      track('video_mark_explicit_tapped');
    },
  });
  return () => mark({ reelId: reel._id, value });
}
