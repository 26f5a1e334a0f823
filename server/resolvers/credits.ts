/*
 * Serves the spotlight list and the free spin jackpot. The list query returns bare spotlight
 * entries, and the Spotlight fields then use the userId of an entry to find its member, showable
 * photo and first published reel that is not explicit.
 */
import type { Resolvers } from '../graphql/resolverTypes';
import { newestFirst } from '../world/lists';
import { isShowable, profilePhotoOf } from '../world/media';
import { memberOf } from '../world/members';
import { publishedReelsOf } from '../world/reels';
import { candidates } from '../world/visibility';

export const credits: Resolvers = {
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
      // The asking member's own id is put in front, so their own entry is listed too.
      const shownIds = [me, ...candidates(world, me, { anywhere: true })].map(({ _id }) => _id);
      const shown = world.spotlights.filter(
        (one) => shownIds.includes(one.userId) && (!country || one.country === country),
      );
      // Without the lower bound, an amount of -1 would make slice return everything but the last
      // entry.
      return { nodes: newestFirst(shown).slice(0, Math.max(amount, 0)) };
    },
    freeSpinJackpot: (_, { world }) => world.jackpot,
  },
};
