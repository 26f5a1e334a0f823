/*
 * Answers which spotlights a member sees and how large the jackpot is. Entries are filtered by
 * visible member and, if one is given, by country; member, photo and reel are looked up from the
 * userId only when the fields are resolved.
 */
import type { Resolvers } from '../../graphql/resolverTypes';
import { newestFirst } from '../../world/lists';
import { isShowable, profilePhotoOf } from '../../world/media/media';
import { publishedReelsOf } from '../../world/media/reels';
import { memberOf } from '../../world/members';
import { candidates } from '../../world/people/visibility';

export const credits: Resolvers = {
  Spotlight: {
    user: ({ userId }, { world }) => memberOf(world, userId),
    photo({ userId }, { world }) {
      const photo = profilePhotoOf(world, memberOf(world, userId));
      // A photo that may not be shown is answered as null, just like a missing one.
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
      // Sorting comes before cutting, so a small amount keeps the newest entries. A negative
      // amount gives an empty list.
      return { nodes: newestFirst(shown).slice(0, Math.max(amount, 0)) };
    },
    freeSpinJackpot: (_, { world }) => world.jackpot,
  },
};
