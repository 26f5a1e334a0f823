/*
 * Creates one complete newcomer tied to the inviter by id, then runs the invitation's own steps on
 * them. The dice are seeded with the number of members, so the same world yields the same person.
 */
import { settleInvites, welcomeInvitee } from '../../engagement/invites';
import { addMember, type Member } from '../../members';
import { homeTown } from '../../places/towns';
import type { World } from '../../world';
import { createDice } from '../dice';
import { seedMedia } from '../media/seedMedia';
import { samplePerson, sampleProfile } from './sampleProfile';

/** A newcomer who has signed up with the inviter's code and done all that an invitation asks. */
export function addInvitee(world: World, inviter: Member) {
  const dice = createDice(world.members.length);
  const profile = sampleProfile(world, dice, dice.one(['MAN', 'WOMAN'] as const), homeTown);
  const invitee = addMember(world, {
    username: `${profile.firstName}${world.members.length + 1000}`.toLowerCase(),
    signupFinished: true,
    sample: true,
    invitedById: inviter._id,
    photoVerification: 'Approved',
    profile: { ...profile, interests: ['MUSIC', 'TRAVEL', 'COOKING'], languages: ['ENGLISH'] },
  });
  seedMedia(world, dice, invitee, samplePerson(dice, profile), { photos: ['public'] });
  // These calls come last, when the newcomer already has the inviter's id, an approved
  // verification, interests and a profile photo.
  welcomeInvitee(invitee);
  settleInvites(world);
  return invitee;
}
