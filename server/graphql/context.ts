import type { IncomingMessage } from 'node:http';
import type { Session } from '../world/account/sessions';
import type { Member } from '../world/members';
import type { World } from '../world/world';

export const MISSING_TOKEN = 'Missing authorization token in request.';
export const BANNED =
  'Your account has been banned. Account is banned for not following the user terms and policy.';

/** What every resolver is given. */
export type Context = {
  world: World;
  /** The asking member. Reading it refuses a request that has no session. */
  readonly me: Member;
  session: Session | undefined;
  /** Where the caller reaches this server, for the addresses in an answer. */
  origin: string;
  request: IncomingMessage;
};

/** Thrown by a resolver to say no: its message is the GraphQL error that the member reads. */
export class Refusal extends Error {}

export function createContext(world: World, request: IncomingMessage, origin: string): Context {
  const session = world.sessions.find(({ token }) => request.headers.authorization === `Bearer ${token}`);
  const member = world.members.find(({ _id }) => _id === session?.memberId);
  return {
    world,
    request,
    origin,
    session: member && session,
    get me() {
      if (!member) throw new Refusal(MISSING_TOKEN);
      return member;
    },
  };
}
