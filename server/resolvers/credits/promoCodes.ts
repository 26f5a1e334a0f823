/*
 * Redeems promo codes: the checks come first, then the use is recorded and the credits are added.
 */
import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';

export const promoCodes: Resolvers<'api-store'> = {
  Mutation: {
    usePromoCode({ code }, { world, me }) {
      // Only the typed code is normalized, so stored codes have to be in capitals without outer
      // spaces to be found.
      const promo = world.promoCodes.find((known) => known.code === code.trim().toUpperCase());
      if (!promo) throw new Refusal('This promo code does not exist.');
      if (promo.usedBy.includes(me._id)) throw new Refusal('You have already used this promo code.');
      if (world.clock.isPast(promo.expires)) throw new Refusal('This promo code has expired.');
      // The length of usedBy doubles as the number of uses.
      if (promo.usedBy.length >= promo.maxUses) throw new Refusal('This promo code has been used up.');

      promo.usedBy.push(me._id);
      me.account.credits += promo.credits;
      return { rewardCredits: promo.credits };
    },
  },
};
