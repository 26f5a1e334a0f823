/*
 * Carries a new account from its first credentials to a finished sign-up. The steps write to the
 * member's record one by one, and finishing makes sure that an address and a birth date are there
 * before it closes the sign-up. Credentials go through claim, which settles who may hold the
 * address, and then through setCredentials, which stores them and sends the mail. Steps guarded by
 * newcomer end with the sign-up, while the photo check, the progress marks and finishing itself
 * still answer afterwards.
 */
import { isEmailAddress, validatePassword } from '../../../src/model/credentials';
import { type Context, MISSING_TOKEN, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { sendVerificationMail } from '../../pages/emailVerification';
import { hashPassword } from '../../world/account/passwords';
import { DAY } from '../../world/clock';
import { welcomeInvitee } from '../../world/engagement/invites';
import { withId } from '../../world/lists';
import { inAlbum } from '../../world/media/media';
import { findByEmail, findByUsername, type Member } from '../../world/members';
import { ageOn } from '../../world/people/peopleFilter';
import { isPresent } from '../../world/people/visibility';
import type { World } from '../../world/world';
import { linkGoogle, startSignup } from './waysIn';

// prettier-ignore
const steps = [
  'gender', 'interestedin', 'location', 'photos', 'auth', 'basicinfo', 'success', 'completed',
  'body', 'interests', 'alcohol', 'smoking', 'kids', 'religion', 'etnicity', 'relation',
];
/**
 * Matched letter for letter, as the steps above are, so changing a word refuses clients that still
 * send the old one.
 */
const onboardingStatuses = ['started', 'skipped', 'finished'];

/**
 * The session already names the member. Comparing the id makes a request for another account fail
 * instead of changing the caller's.
 */
function ownAccount({ me }: Context, userId: string) {
  if (me._id !== userId) throw new Refusal('This is not your sign-up.');
  return me;
}

/** The steps ask for no old password and know no limits, so they close with the sign-up. */
function newcomer(context: Context, userId: string) {
  const member = ownAccount(context, userId);
  if (member.signupFinished) throw new Refusal('This sign-up is already finished.');
  return member;
}

type Credentials = { email: string; newPassword: string };

/** Checks credentials and frees their address: an abandoned sign-up gives it up, a member doesn't. */
function claim(world: World, { email, newPassword }: Credentials) {
  if (!isEmailAddress(email)) throw new Refusal('Invalid email address');
  if (validatePassword(newPassword).length > 0) throw new Refusal('This password is too weak.');
  // The holder can be the caller, sending the same address again: it is freed here and set anew by
  // setCredentials.
  const holder = findByEmail(world, email);
  if (holder?.signupFinished && !holder.deleted) throw new Refusal('This email address is already in use.');
  if (holder) Object.assign(holder, { email: undefined, emailVerified: false });
}

function setCredentials({ world, origin }: Context, member: Member, { email, newPassword }: Credentials) {
  // A new address starts unverified, even if the one before it was verified.
  Object.assign(member, { email, emailVerified: false, password: hashPassword(newPassword) });
  sendVerificationMail(world, origin, member._id, email);
}

function finish(member: Member) {
  // Both a password sign-up and a Google link set the address, so it stands for a way to sign in.
  // Both checks come before the first change, so a refused finish can be tried again.
  if (!member.email) throw new Refusal('Please choose a way to sign in first.');
  if (!member.profile.birthDate) throw new Refusal('Please set your birth date first.');
  member.signupFinished = true;
  welcomeInvitee(member);
}

export const signup: Resolvers<'api-auth'> = {
  Query: {
    validateSignupPhotos({ userId }, context) {
      const photos = inAlbum(context.world.photos, ownAccount(context, userId), 'public');
      // One that is still processing, or waits for its review, is good enough.
      if (photos.some(({ approved, verified }) => approved || !verified)) return true;
      throw new Refusal('You have no usable photo.');
    },
  },

  Mutation: {
    startSignupProcess({ lang, ...credentials }, context) {
      // Has to come before startSignup, so that refused credentials leave no empty account behind.
      claim(context.world, credentials);
      const started = startSignup(context, { lang, loginType: 'email' });
      setCredentials(context, started.member, credentials);
      return started;
    },

    setSignupStep({ step }, { me }) {
      if (!steps.includes(step)) throw new Refusal('There is no such step.');
      me.signupStep = step;
      return true;
    },

    setEmailAuth({ userId, ...credentials }, context) {
      // Comes before claim, so that a refused caller can't take the address from an abandoned
      // sign-up.
      const member = newcomer(context, userId);
      claim(context.world, credentials);
      setCredentials(context, member, credentials);
      return true;
    },

    setGoogleAuth({ userId, token }, context) {
      linkGoogle(context.world, newcomer(context, userId), token);
      // A join opens its session as 'email', so the session has to be told of the new way in.
      if (context.session) context.session.loginType = 'google';
      return true;
    },

    signupSetBirthDate({ args: { userId, birthdate } }, context) {
      const member = newcomer(context, userId);
      const born = new Date(birthdate);
      // The date is a midnight in a time zone that we don't know, where the birthday may have begun.
      if (ageOn(context.world.clock.ahead(DAY), born) < 18) {
        throw new Refusal('You must be at least 18 years to sign up.');
      }
      member.profile.birthDate = born;
      return true;
    },

    signupSetInvitedBy({ userId, inviteCode }, context) {
      const member = newcomer(context, userId);
      // A typed code is a user name; a scanned link holds an id.
      const inviter = findByUsername(context.world, inviteCode) ?? withId(context.world.members, inviteCode);
      // A refused code leaves an earlier inviter in place; a valid one replaces them.
      if (!inviter || !isPresent(inviter)) throw new Refusal('This invite code is not valid.');
      member.invitedById = inviter._id;
      return true;
    },

    // The userId is split off so that the rest, which is written onto the session below, holds the
    // device's fields without it.
    finishSignup({ args: { userId, ...device } }, context) {
      const { session } = context;
      if (!session) throw new Refusal(MISSING_TOKEN);
      const member = ownAccount(context, userId);
      // A repeated call skips this, so the invitee is welcomed once. That is also why ownAccount
      // is asked here and not newcomer, which would refuse the second call.
      if (!member.signupFinished) finish(member);
      // The session goes on, so that a caller whose answer was lost can ask again.
      Object.assign(session, device);
      return { token: session.token };
    },

    setOnboardingStatus({ status }, { me }) {
      // Works on the session's own member, whether or not the sign-up is finished.
      if (!onboardingStatuses.includes(status)) throw new Refusal('There is no such status.');
      me.onboardingStatus = status;
      return true;
    },
  },
};
