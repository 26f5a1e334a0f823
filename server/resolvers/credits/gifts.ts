/*
 * Sends gifts of credits, lists them and pays them out. The sender is charged at once, but the
 * receiver's balance grows only when the gift is opened, either by claiming it or by a delayed
 * reaction. Both ways go through one function, which uses claimedDate as the mark that a gift has
 * been paid. The queries and the claim share one filter on sender or receiver.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { type Gift, giftNotice } from '../../world/credits/credits';
import { newestFirst, withId } from '../../world/lists';
import { memberOf } from '../../world/members';
import { notify } from '../../world/notifications/notifications';
import { reactLater } from '../../world/reactions';
import type { World } from '../../world/world';
import { reachableMember } from '../people/members';
import { charge } from './charge';

const SECONDS_UNTIL_OPENED = 20;

/**
 * The side picks the id to compare with the asking member, so both lists hold only that member's
 * own gifts, newest first.
 */
const giftsWhere = (side: 'fromId' | 'toId', { world, me }: Context) =>
  newestFirst(world.gifts.filter((gift) => gift[side] === me._id));

/** Pays a gift out, and says whether it was still unopened. */
function open(world: World, gift: Gift) {
  // Whichever comes first, the claim or the delayed reaction, pays the gift; the other finds the
  // date set and changes nothing.
  if (gift.claimedDate) return false;
  gift.claimedDate = world.clock.now();
  memberOf(world, gift.toId).account.credits += gift.credits;
  return true;
}

export const gifts: Resolvers = {
  Gift: {
    byUser: ({ fromId }, { world }) => memberOf(world, fromId),
    toUser: ({ toId }, { world }) => memberOf(world, toId),
    claimed: ({ claimedDate }) => !!claimedDate,
  },

  Query: {
    receivedGifts: (_, context) => giftsWhere('toId', context),
    sentGifts: (_, context) => giftsWhere('fromId', context),
    giftsBadge: (_, context) => giftsWhere('toId', context).filter(({ claimedDate }) => !claimedDate).length,
  },

  Mutation: {
    sendGift({ toUserId, message, credits }, context) {
      const { world, me } = context;
      const receiver = reachableMember(context, toUserId);
      // Stands after the receiver check and before the gift is stored, so an unreachable receiver
      // costs nothing and an unpaid gift is not kept.
      charge(me, credits);
      const gift = {
        _id: world.newId(),
        fromId: me._id,
        toId: receiver._id,
        created: world.clock.now(),
        message: message ?? undefined,
        credits,
      };
      world.gifts.push(gift);
      notify(world, receiver, giftNotice(gift));
      reactLater(world, { by: receiver, to: me, seconds: SECONDS_UNTIL_OPENED }, () => open(world, gift));
      return true;
    },

    claimGift({ giftId }, context) {
      // Searching only received gifts gives an unknown id and somebody else's gift the same
      // refusal.
      const gift = withId(giftsWhere('toId', context), giftId);
      if (!gift) throw new Refusal('This gift does not exist.');
      if (!open(context.world, gift)) throw new Refusal('This gift has already been opened.');
      return true;
    },
  },
};
