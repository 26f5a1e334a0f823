import { HOUR, SECOND } from '../clock';
import { type Member, memberOf } from '../members';
import type { World } from '../world';
import { drawAudience } from './reelAudience';
import { promote, type Reel } from './reels';

export const REVIEW_TIME = 30 * SECOND;
const FIRST_REEL_BOOST = 24 * HOUR;

/** A boost that still runs is lengthened. */
function rewardFirstReel({ clock }: World, owner: Member) {
  if (owner.hadReelApproved) return;
  owner.hadReelApproved = true;
  const start = Math.max(Number(owner.boostExpiresDate ?? 0), Number(clock.now()));
  owner.boostExpiresDate = new Date(start + FIRST_REEL_BOOST);
}

/** Deciding the same again changes nothing. */
export function decideOnReel(world: World, reel: Reel, approved: boolean) {
  const newlyApproved = approved && !reel.approved;
  Object.assign(reel, { verified: true, approved });
  if (!newlyApproved) return;
  if (reel.wonPromotion) promote(world, reel);
  reel.promoteDiscount = !reel.promotion;
  rewardFirstReel(world, memberOf(world, reel.ownerId));
  drawAudience(world, reel);
}

/** Nobody need play the moderator: a reel that is processed and still undecided passes by itself. */
export function approveLater(world: World, reel: Reel) {
  world.clock.after(REVIEW_TIME, () => {
    if (world.reels.includes(reel) && reel.uploadComplete && !reel.verified) decideOnReel(world, reel, true);
  });
}
