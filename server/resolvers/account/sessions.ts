/*
 * Lets members in with a password and out again, and holds the step that turns a proven member
 * into a session token. A login has to get past the captcha, the account lookup, the password and
 * the state of the sign-up before it reaches signIn. Sessions are kept on the world, so signing
 * out means taking entries away from it.
 */
import { BANNED, type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { checkCaptcha } from '../../outside/captcha';
import { sendPasswordResetMail } from '../../pages/passwordReset';
import { isPassword } from '../../world/account/passwords';
import { type Device, openSession, sessionsOf, signOutDevice } from '../../world/account/sessions';
import { findByEmail, findByUsername, type Member } from '../../world/members';
import type { World } from '../../world/world';

/** Opens a session for the calling device, whichever way the member proved who they are, and gives its token. */
export function signIn({ world, request }: Context, member: Member, device: Device) {
  if (member.banned) throw new Refusal(BANNED);
  // The fields are picked by name because callers pass their whole arguments, which can hold a
  // password or a provider's token.
  const { loginType, appPlatform, expoPushToken, deviceToken } = device;
  const caller = { ip: request.socket.remoteAddress, userAgent: request.headers['user-agent'] };
  return openSession(world, member, { loginType, appPlatform, expoPushToken, deviceToken, ...caller });
}

function findAccount(world: World, usernameOrEmail: string) {
  // A user name wins over an e-mail address, and a deleted match ends the search without an
  // answer.
  const member = findByUsername(world, usernameOrEmail) ?? findByEmail(world, usernameOrEmail);
  return member?.deleted ? undefined : member;
}

export const sessions: Resolvers<'api-auth'> = {
  Query: {
    devices: (_, { world, me }) => sessionsOf(world, me),
  },

  Mutation: {
    login({ args }, context) {
      // Comes before the password, so a wrong password uses up the captcha token as well.
      checkCaptcha(context.world, args);
      const member = findAccount(context.world, args.username);
      // An account that has no password, such as one joined through Google, gets the same answer
      // as an unknown name.
      if (!member?.password || !isPassword(args.password, member.password)) {
        throw new Refusal('Wrong username or password.');
      }
      if (!member.emailVerified) throw new Refusal('Please verify your email address before you sign in.');
      if (!member.signupFinished) throw new Refusal('This sign-up was never finished. Please join again.');
      return { authenticated: true, token: signIn(context, member, { ...args, loginType: 'email' }) };
    },

    // The answer is the same for everyone, so that it doesn't tell who is a member.
    resetPassword({ email }, { world, origin }) {
      const member = findAccount(world, email);
      if (member?.email) sendPasswordResetMail(world, origin, member._id, member.email);
      return true;
    },

    logout(_, { world, session }) {
      // Compares the session object itself, so the member's other devices stay signed in.
      world.sessions = world.sessions.filter((other) => other !== session);
      return true;
    },

    removeAuthForDeviceToken({ deviceToken }, { world, me }) {
      signOutDevice(world, me, deviceToken);
      return true;
    },
  },
};
