/*
 * Pauses or deletes the caller's account and takes in feedback. A deletion leaves its reason in
 * the same list as other feedback, marks the member as deleted and ends the sessions.
 */
import type { Context } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { endSessions } from '../../world/account/sessions';

function keepFeedback({ world, me }: Context, subject: string, message: string) {
  world.feedback.push({ byUserId: me._id, subject, message, created: world.clock.now() });
}

export const account: Resolvers = {
  Mutation: {
    deactivate({ value }, { me }) {
      // The caller sends the wanted state, so this one mutation both pauses and resumes.
      me.deactivated = value;
      return true;
    },

    // The record stays, so that the username stays taken and other members' chats keep their partner.
    permanentlyDelete({ args }, context) {
      keepFeedback(context, `Deleted the account (${args?.reason ?? 'no reason'})`, args?.text ?? '');
      context.me.deleted = true;
      endSessions(context.world, context.me);
      return true;
    },

    sendFeedback({ type, message }, context) {
      keepFeedback(context, type, message);
      return true;
    },
  },
};
