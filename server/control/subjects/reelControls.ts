/*
 * Approves or rejects a member's newest reel at once, in place of waiting for the review that
 * comes by itself.
 */
import { newestFirst } from '../../world/lists';
import { ownedBy } from '../../world/media/media';
import { decideOnReel } from '../../world/media/reelReview';
import { memberNamed } from '../../world/members';
import { type ControlRow, username } from '../fields';

export const reelControls = {
  reviewReel: {
    title: 'Review a reel',
    hint: "Decides on a member's newest reel. Left alone, a new reel is approved after half a minute.",
    fields: [username, { label: 'Decision', type: 'string', choices: ['approved', 'rejected'] }],
    run({ world }, username: string, decision: 'approved' | 'rejected') {
      // Takes the first of the member's reels sorted newest first; with no reels it is undefined
      // and the call is refused.
      const [reel] = newestFirst(ownedBy(world.reels, memberNamed(world, username)));
      if (!reel) throw new Error(`${username} has no reel.`);
      decideOnReel(world, reel, decision === 'approved');
    },
  },
} satisfies Record<string, ControlRow>;
