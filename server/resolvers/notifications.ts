/*
 * Gives a member their notifications, each with the member it is about.
 */
import type { Resolvers } from '../graphql/resolverTypes';
import { withId } from '../world/lists';
import { notificationsOf } from '../world/notifications';

export const notifications: Resolvers = {
  Notification: { user: ({ userId }, { world }) => withId(world.members, userId) },

  Query: {
    notifications({ fromDate }, { world, me }) {
      const all = notificationsOf(world, me);
      // The unviewed total ignores `fromDate`, while `nodes` keeps only those created at or after
      // it. Without a date all are returned.
      return {
        totalUnviewed: all.filter(({ viewed }) => !viewed).length,
        nodes: all.filter(({ created }) => !fromDate || created >= new Date(fromDate)),
      };
    },
  },
};
