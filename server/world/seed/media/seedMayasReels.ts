/*
 * Fills Maya's own reel list with ten older reels in differing states and puts a conversation
 * under the one she already has. That first reel must exist beforehand, or seeding stops with an
 * error. The reels and comments come from the shared helpers, and the special states are laid over
 * them afterwards.
 */
import { sceneNames } from '../../../media/scenes';
import { ownedBy } from '../../media/media';
import type { Reel } from '../../media/reels';
import type { Seeding } from '../seeding';
import { addComment, addReel } from './seedReels';

/**
 * A function, so that reels don't share the same arrays of likes and saves.
 */
const unseen = () => ({ verified: false, approved: false, views: 0, likedByIds: [], savedByIds: [] });

/** Newest first, after the one that she has from the start. */
const olderReels = (): Partial<Reel>[] => [
  { promoteDiscount: true },
  unseen(),
  { ...unseen(), uploadComplete: false, thumbnailPath: undefined, blurhash: undefined },
  { pushNotifications: false },
  ...Array.from({ length: 6 }, () => ({})),
];

const replies = [
  'The lake, of course.',
  'Mountains, every time :mountain:',
  'Whichever has ice cream.',
  'The lake has ice cream.',
  'Then the lake.',
  'Why not both?',
  'Both it is :tada:',
];

/** Eleven reels in every state that an owner can meet, and a long thread under the newest. */
export function seedMayasReels(seeding: Seeding) {
  const { world, maya } = seeding;
  const [newest] = ownedBy(world.reels, maya.member);
  if (!newest) throw new Error('Maya needs a reel.');

  // Ages run from 140 hours for the first to 140 + 9 * 24 = 356 for the last.
  olderReels().forEach((state, place) => {
    const scene = sceneNames[place % sceneNames.length] ?? 'beach';
    const reel = Object.assign(addReel(seeding, maya.member, scene, 140 + place * 24), state);
    // `addReel` may have added comments already. Replies carry the reel's id as `rootId` too, so
    // this one filter removes whole threads.
    if (!reel.approved) world.comments = world.comments.filter(({ rootId }) => rootId !== reel._id);
  });

  // Replies count from the question, not from the reel: the first comes 60 + 10 = 70 minutes after
  // the reel, the seventh 130.
  const question = addComment(seeding, newest, newest, 'Lake or mountains next?', 60);
  replies.forEach((text, place) => addComment(seeding, newest, question, text, (place + 1) * 10));
  addComment(seeding, newest, newest, 'Just passing by to say: wow.', 55).repliesAllowed = false;
}
