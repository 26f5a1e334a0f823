import { MISSING_TOKEN, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { setPushTokens } from '../../world/account/sessions';
import { withId } from '../../world/lists';
import { notificationsOf } from '../../world/notifications/notifications';

export const notifications: Resolvers = {
  Notification: { user: ({ userId }, { world }) => withId(world.members, userId) },

  Query: {
    notifications({ fromDate }, { world, me }) {
      const all = notificationsOf(world, me);
      return {
        totalUnviewed: all.filter(({ viewed }) => !viewed).length,
        nodes: all.filter(({ created }) => !fromDate || created >= new Date(fromDate)),
      };
    },
  },

  Mutation: {
    readNotification({ notificationId }, { world, me }) {
      const own = withId(notificationsOf(world, me), notificationId);
      if (!own) throw new Refusal('Notification not found.');
      own.read = true;
      return true;
    },

    readAllNotifications(_, { world, me }) {
      for (const own of notificationsOf(world, me)) own.read = true;
      return true;
    },

    viewAllNotifications(_, { world, me }) {
      for (const own of notificationsOf(world, me)) own.viewed = true;
      return true;
    },

    updatePushTokens(tokens, { world, session }) {
      if (!session) throw new Refusal(MISSING_TOKEN);
      setPushTokens(world, session, tokens);
      return true;
    },
  },
};
