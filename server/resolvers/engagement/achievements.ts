/*
 * Lists achievements and pays out their rewards. Both the list and the claim take the state from
 * achievementOf, so a reward can be collected only for what the list shows as completed.
 */
import { AchievementId } from '../../generated/schema';
import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { achievementOf } from '../../world/engagement/achievements';

export const achievements: Resolvers = {
  Query: {
    achievements: (_, { world, me }) =>
      Object.values(AchievementId).map((id) => achievementOf(world, me, id)),
  },

  Mutation: {
    claimAchievement({ achievementId }, { world, me }) {
      const { completed, rewardClaimedDate, rewardCredits } = achievementOf(world, me, achievementId);
      // Tested first, so a repeated claim is told that the reward was collected.
      if (rewardClaimedDate) throw new Refusal('You have already collected this reward.');
      if (!completed) throw new Refusal('This achievement is not completed yet.');

      // This date is what marks the reward as collected.
      me.claimedAchievements[achievementId] = world.clock.now();
      me.account.credits += rewardCredits;
      return 'Well done! The reward has been added to your credits.';
    },
  },
};
