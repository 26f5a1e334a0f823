/*
 * Lets a member spin the wheel if their profile photo is approved and their last spin is at least
 * 24 hours old.
 */
import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { DAY } from '../../world/clock';
import { spinWheel } from '../../world/credits/wheel';
import { profilePhotoOf } from '../../world/media/media';

export const freeSpin: Resolvers<'api-store'> = {
  Mutation: {
    freeSpin(_, { world, me }) {
      if (!profilePhotoOf(world, me)?.approved)
        throw new Refusal('You need an approved profile photo to spin the wheel.');
      // The comparison is strict, so a spin exactly one DAY ago no longer blocks.
      if (me.freeSpinDate && me.freeSpinDate > world.clock.ago(DAY))
        throw new Refusal('You have already used your Free Spin today, spin again tomorrow!');
      return spinWheel(world, me);
    },
  },
};
