/*
 * Pays for invitations: the newcomer at sign-up, the inviter once the invitee has filled in the
 * profile and both sides are verified. `settleInvites` goes through all members on each call, and
 * `inviteCounted` keeps an invitation from paying the inviter twice.
 */
import { hasApprovedProfilePhoto } from '../media/media';
import { type Member, memberOf } from '../members';
import { notify } from '../notifications/notifications';
import { isPresent } from '../people/visibility';
import type { World } from '../world';

/** For the invitee at sign-up, and for the inviter once the invitation counts. */
const INVITE_CREDITS = 100;

const isVerified = (world: World, member: Member) =>
  isPresent(member) && member.photoVerification === 'Approved' && hasApprovedProfilePhoto(world, member);

/**
 * The same minimums as the `InterestsAdded` and `LanguagesAdded` achievements.
 */
const hasFilledIn = ({ profile }: Member) => profile.interests.length >= 3 && profile.languages.length >= 1;

export function welcomeInvitee(newcomer: Member) {
  if (newcomer.invitedById) newcomer.account.credits += INVITE_CREDITS;
}

function countInvite(world: World, inviter: Member, invitee: Member) {
  invitee.inviteCounted = true;
  inviter.invitedMemberCount += 1;
  inviter.account.credits += INVITE_CREDITS;
  notify(world, inviter, {
    type: 'STANDARD',
    title: 'Invite approved',
    message: `Someone you invited has joined. You received ${INVITE_CREDITS} credits!`,
  });
}

/** Counts each invitation whose last requirement has been met, on whichever side. */
export function settleInvites(world: World) {
  for (const invitee of world.members) {
    if (!invitee.invitedById || invitee.inviteCounted) continue;
    const inviter = memberOf(world, invitee.invitedById);
    // The inviter needs just the verification, not a filled-in profile. An invitation that fails
    // here stays uncounted and is tried again on the next call.
    if (hasFilledIn(invitee) && isVerified(world, invitee) && isVerified(world, inviter)) {
      countInvite(world, inviter, invitee);
    }
  }
}
