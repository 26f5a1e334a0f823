import type { Service } from '../../src/api/services';
import { HttpError } from '../http/route';
import { settleInvites } from '../world/engagement/invites';
import { refillSnapFlirts } from '../world/engagement/snapFlirts';
import { endStreaks } from '../world/engagement/streaks';
import { endVoteDays } from '../world/people/voteDays';
import { BANNED, type Context, Refusal } from './context';

/** The root fields that need no session. A token sent with them may be stale. */
const openFields = new Set([
  'login',
  'googleLogin',
  'appleLogin',
  'resetPassword',
  'logout',
  'initJoinSignup',
  'initGoogleSignup',
  'initAppleSignup',
  'startSignupProcess',
  'currentAppVersion',
  'getAdNetwork',
]);

/** Lets the caller ask for a root field, or throws. Whoever is let in counts as active, and finds today's counts. */
export function admit(context: Context, service: Service, field: string) {
  if (openFields.has(field) || field.startsWith('__')) return;
  const { session, request, world } = context;
  if (request.headers.authorization && !session) throw new HttpError(401, 'Unauthorized');

  const { me } = context;
  if (me.banned) throw new Refusal(BANNED);
  if (service === 'api-moderator' && !me.moderator) throw new Refusal('Only moderators may do this.');
  endVoteDays(world, me);
  settleInvites(world);
  refillSnapFlirts(world, me);
  endStreaks(world, me);
  me.lastActive = world.clock.now();
  if (session) session.updatedDate = me.lastActive;
}
