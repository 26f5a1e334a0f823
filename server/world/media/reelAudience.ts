import { type Member, memberOf } from '../members';
import { notify } from '../notifications/notifications';
import type { PushSwitch } from '../notifications/push';
import { onlookers, reactLater } from '../reactions';
import type { World } from '../world';
import { type Comment, isPublished, type Reel } from './reels';

const sampleRemarks = ['Love this :heart_eyes:', 'Great to see you in motion!'];
const SAMPLE_LIKES = 4;
const SECONDS_APART = 6;

function tellOwner(world: World, reel: Reel, by: Member, message: string, pushSwitch?: PushSwitch) {
  if (!reel.pushNotifications || by._id === reel.ownerId) return;
  const owner = memberOf(world, reel.ownerId);
  notify(world, owner, { type: 'STANDARD', userId: by._id, message, actionUrl: '/my-reels' }, pushSwitch);
}

function tellAuthor(world: World, { byUserId }: Comment, by: Member) {
  if (by._id === byUserId) return;
  const reply = { userId: by._id, message: 'Replied to your comment.', actionUrl: `/user/${by.username}` };
  notify(world, memberOf(world, byUserId), { type: 'STANDARD', ...reply }, 'replies');
}

export function likeReel(world: World, reel: Reel, by: Member) {
  if (reel.likedByIds.includes(by._id)) return;
  reel.likedByIds.push(by._id);
  tellOwner(world, reel, by, 'Liked your reel.');
}

/** With `answered` it is a reply, which takes no replies itself. */
export function commentOn(world: World, reel: Reel, by: Member, text: string, answered?: Comment) {
  const comment: Comment = {
    _id: world.newId(),
    rootId: reel._id,
    parentId: (answered ?? reel)._id,
    byUserId: by._id,
    text,
    created: world.clock.now(),
    repliesAllowed: true,
    reactions: [],
  };
  world.comments.push(comment);
  if (answered) tellAuthor(world, answered, by);
  if (answered?.byUserId !== reel.ownerId) tellOwner(world, reel, by, 'Commented on your reel.', 'comments');
  return comment;
}

/** A few sample members watch and like a new reel, one after the other, and the first of them comment. */
export function drawAudience(world: World, reel: Reel) {
  const owner = memberOf(world, reel.ownerId);
  onlookers(world, owner, reel, SAMPLE_LIKES).forEach((by, place) =>
    reactLater(world, { by, to: owner, seconds: (place + 1) * SECONDS_APART }, () => {
      if (!world.reels.includes(reel) || !isPublished(reel)) return;
      const remark = sampleRemarks[place];
      reel.views++;
      likeReel(world, reel, by);
      if (remark) commentOn(world, reel, by, remark);
    }),
  );
}
