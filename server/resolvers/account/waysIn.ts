/*
 * Lets people sign up and in with Google or Apple, and makes the blank account that other sign-ups
 * start from as well. A provider's token is read as a ticket for an address, and that address
 * leads to the member who holds it. A login stops there and opens a session, while a sign-up first
 * frees the address, then creates the account and ties the two together. What differs between the
 * providers is kept in one table, so the steps themselves are shared.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import type { Device } from '../../world/account/sessions';
import { readTicket } from '../../world/account/tickets';
import { addMember, findByEmail, type Member } from '../../world/members';
import type { World } from '../../world/world';
import { signIn } from './sessions';

/** How a member's record holds the account of each provider, which is known by its address. */
const providers = {
  google: {
    name: 'Google',
    addressOf: (member: Member) => member.integrations.google?.email,
    // Without an address this removes the tie. The id is built from the member's own: 'm7' would
    // give 'google-m7'.
    tie: (member: Member, email?: string) =>
      (member.integrations.google = email ? { _id: `google-${member._id}`, email } : undefined),
  },
  apple: {
    name: 'Apple',
    addressOf: (member: Member) => member.appleEmail,
    tie: (member: Member, email?: string) => (member.appleEmail = email),
  },
};

type Provider = keyof typeof providers;
type Caller = Omit<Device, 'loginType'>;

function identify(world: World, provider: Provider, token: string) {
  const { name, addressOf } = providers[provider];
  // The provider is part of the ticket's kind, so an Apple token can't be read as a Google one.
  const email = readTicket(world, `${provider}Token`, token);
  if (!email) throw new Refusal(`The ${name} sign-in is not valid. Please try again.`);
  return { email, holder: world.members.find((member) => !member.deleted && addressOf(member) === email) };
}

/** The address behind a token, free for a new account: an abandoned sign-up gives it up, a member doesn't. */
function claim(world: World, provider: Provider, token: string) {
  const { name, tie } = providers[provider];
  const { email, holder } = identify(world, provider, token);
  // The provider account and the e-mail address can belong to two members, or to the same one
  // twice, which does no harm below.
  const holders = [holder, findByEmail(world, email)].filter((member) => member !== undefined);
  // Looks at all holders before anything is changed, so a refusal takes nothing from an abandoned
  // sign-up.
  if (holders.some((member) => member.signupFinished && !member.deleted)) {
    throw new Refusal(`This ${name} account is already in use.`);
  }
  for (const member of holders) {
    // A member found by e-mail alone keeps their own tie, and a holder with another e-mail address
    // keeps that address.
    if (member === holder) tie(member, undefined);
    if (member.email === email) Object.assign(member, { email: undefined, emailVerified: false });
  }
  return email;
}

function link(member: Member, provider: Provider, email: string) {
  // The provider vouches for the address, so it counts as verified without a mail. Call claim
  // first, or two members could hold the same account.
  providers[provider].tie(member, email);
  return Object.assign(member, { email, emailVerified: true });
}

/** Makes a Google account the way in of a member who is signing up. */
export const linkGoogle = (world: World, member: Member, token: string) =>
  link(member, 'google', claim(world, 'google', token));

/** Gives a member a further way in. Their e-mail address stays as it is. */
export function addGoogle(world: World, member: Member, token: string) {
  const { tie } = providers.google;
  const { email, holder } = identify(world, 'google', token);
  // Sending one's own account again is fine and ties it anew. An unfinished sign-up loses the tie
  // but keeps its e-mail address, which is why claim isn't used here.
  if (holder && holder !== member) {
    if (holder.signupFinished) throw new Refusal('This Google account is already in use.');
    tie(holder, undefined);
  }
  tie(member, email);
}

function signInWith(provider: Provider, args: Caller & { token: string }, context: Context) {
  const { holder } = identify(context.world, provider, args.token);
  // No session is opened for an unfinished sign-up, but userExists tells it apart from an unknown
  // account.
  if (!holder?.signupFinished) return { authenticated: false, userExists: !!holder };
  const token = signIn(context, holder, { ...args, loginType: provider });
  return { authenticated: true, userExists: true, token };
}

/** A new account that nobody meets until its sign-up is finished, and the session for its steps. */
export function startSignup(context: Context, device: Device & { lang: string }) {
  // The name comes from the number of members: with 12 in the world, the next is member13.
  const member = addMember(context.world, { username: `member${context.world.members.length + 1}` });
  member.settings.language = device.lang;
  return { member, userId: member._id, token: signIn(context, member, device) };
}

function startSignupWith(
  provider: Provider,
  token: string,
  args: Caller & { lang: string },
  context: Context,
) {
  // Goes first, so that a bad token or a taken account leaves no blank member behind.
  const email = claim(context.world, provider, token);
  const signup = startSignup(context, { ...args, loginType: provider });
  link(signup.member, provider, email);
  return signup;
}

export const waysIn: Resolvers<'api-auth'> = {
  Mutation: {
    googleLogin: ({ args }, context) => signInWith('google', args, context),
    appleLogin: ({ args }, context) => signInWith('apple', args, context),
    // 'email' is noted before there is an address; the later steps of the sign-up add one.
    initJoinSignup: ({ args }, context) => startSignup(context, { ...args, loginType: 'email' }),
    initGoogleSignup: ({ args }, context) => startSignupWith('google', args.googleToken, args, context),
    initAppleSignup: ({ args }, context) => startSignupWith('apple', args.appleToken, args, context),
  },
};
