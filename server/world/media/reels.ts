import type { ReactionValue } from '../../generated/schema';
import { HOUR } from '../clock';
import { newestFirst } from '../lists';
import type { Member } from '../members';
import type { World } from '../world';
import { ownedBy, type Review, type Upload } from './media';

export type Reel = Upload &
  Review & {
    description?: string;
    explicit: boolean;
    views: number;
    likedByIds: string[];
    savedByIds: string[];
    pushNotifications: boolean;
    promoteDiscount: boolean;
    /** It has completed the video challenge, and is promoted once it is approved. */
    wonPromotion?: boolean;
    promotion?: { created: Date; expires: Date };
  };

export type Comment = {
  _id: string;
  /** The reel for a comment, the comment for a reply. */
  parentId: string;
  /** The reel. */
  rootId: string;
  byUserId: string;
  text: string;
  created: Date;
  repliesAllowed: boolean;
  reactions: { userId: string; value: ReactionValue }[];
};

export const isPublished = (reel: Reel) => reel.uploadComplete && reel.approved;

export const publishedReelsOf = (world: World, member: Member) =>
  newestFirst(ownedBy(world.reels, member).filter(isPublished));

export const isPromoted = ({ clock }: World, { promotion }: Reel) =>
  !!promotion && !clock.isPast(promotion.expires);

const PROMOTION_TIME = 48 * HOUR;

export function promote({ clock }: World, reel: Reel) {
  reel.promoteDiscount = reel.wonPromotion = false;
  reel.promotion = { created: clock.now(), expires: clock.ahead(PROMOTION_TIME) };
}
