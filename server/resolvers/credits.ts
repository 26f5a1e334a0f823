import type { Context } from '../graphql/context';
import type { Resolvers } from '../graphql/resolverTypes';
import { newestFirst } from '../world/lists';
import { isShowable, profilePhotoOf } from '../world/media';
import { memberOf } from '../world/members';
import { publishedReelsOf } from '../world/reels';
import { candidates } from '../world/visibility';

const giftsWhere = (side: 'fromId' | 'toId', { world, me }: Context) =>
  newestFirst(world.gifts.filter((gift) => gift[side] === me._id));

export const credits: Resolvers = {
  Gift: {
    byUser: ({ fromId }, { world }) => memberOf(world, fromId),
    toUser: ({ toId }, { world }) => memberOf(world, toId),
    claimed: ({ claimedDate }) => !!claimedDate,
  },

  Spotlight: {
    user: ({ userId }, { world }) => memberOf(world, userId),
    photo({ userId }, { world }) {
      const photo = profilePhotoOf(world, memberOf(world, userId));
      return photo && isShowable(photo) ? photo : null;
    },
    reel: ({ userId }, { world }) =>
      publishedReelsOf(world, memberOf(world, userId)).find((reel) => !reel.explicit),
  },

  Query: {
    spotlights({ amount, country }, { world, me }) {
      const shownIds = [me, ...candidates(world, me, { anywhere: true })].map(({ _id }) => _id);
      const shown = world.spotlights.filter(
        (one) => shownIds.includes(one.userId) && (!country || one.country === country),
      );
      return { nodes: newestFirst(shown).slice(0, Math.max(amount, 0)) };
    },
    receivedGifts: (_, context) => giftsWhere('toId', context),
    sentGifts: (_, context) => giftsWhere('fromId', context),
    giftsBadge: (_, context) => giftsWhere('toId', context).filter(({ claimedDate }) => !claimedDate).length,
    freeSpinJackpot: (_, { world }) => world.jackpot,
  },
};
