/*
 * Changes who is in the world: a crowd near a member, a newcomer who joined by invitation, or an
 * administrator. The new people are made by the seed functions, and each control starts from a
 * member named by username.
 */
import { Zodiac } from '../../generated/schema';
import { memberNamed } from '../../world/members';
import { addCrowd } from '../../world/seed/people/addCrowd';
import { addInvitee } from '../../world/seed/people/addInvitee';
import { type ControlRow, username } from '../fields';

export const peopleControls = {
  addMembers: {
    title: 'Add members nearby',
    hint: 'They are of one sign and of a gender that the member seeks, so that lists run over many pages.',
    fields: [
      username,
      { label: 'How many', type: 'number', example: 300 },
      { label: 'Sign', type: 'string', example: 'Leo', choices: Object.values(Zodiac) },
    ],
    run({ world }, username: string, count: number, sign: Zodiac) {
      // Here 0 is refused, unlike in controls that set a count, since adding nobody would do
      // nothing.
      if (!Number.isInteger(count) || count < 1) throw new Error('Add a whole number of members, from 1.');
      addCrowd(world, memberNamed(world, username), count, sign);
    },
  },
  addInvitee: {
    title: "Let a newcomer join with a member's invite code",
    hint: 'The newcomer fulfils all requirements. It counts once the member has an approved profile photo and selfie.',
    fields: [username],
    run({ world }, username: string) {
      const invitee = addInvitee(world, memberNamed(world, username));
      // Tells whether the invitation has counted yet. `!!` turns an unset mark into false, because
      // JSON would leave out an undefined field.
      return { username: invitee.username, counted: !!invitee.inviteCounted };
    },
  },
  setAdmin: {
    title: 'Make a member an administrator',
    hint: "An administrator may delete anybody's meet idea, and stands in no list.",
    fields: [username, { label: 'Administrator', type: 'string', example: 'on', choices: ['on', 'off'] }],
    run({ world }, username: string, state: 'on' | 'off') {
      // Any control call sets the mark outright, so 'on' given twice changes nothing more and
      // 'off' takes it back.
      memberNamed(world, username).admin = state === 'on';
    },
  },
} satisfies Record<string, ControlRow>;
