/*
 * Files a member's report in the world's list, stamped with sender and time.
 */
import type { Resolvers } from '../../graphql/resolverTypes';

export const reports: Resolvers = {
  Mutation: {
    sendReport({ args }, { world, me }) {
      // The sender and time come after the spread, so arguments of the same name cannot replace
      // them.
      world.reports.push({ ...args, byUserId: me._id, created: world.clock.now() });
      return true;
    },
  },
};
