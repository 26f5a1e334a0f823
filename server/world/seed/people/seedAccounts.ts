/*
 * Sets up the support account and the sessions that Maya finds on her other devices. Both need the
 * world and its clock, and Maya must have been added before.
 */
import { SUPPORT_MEMBER_ID } from '../../account/accounts';
import { type Device, seedSession } from '../../account/sessions';
import { DAY } from '../../clock';
import { addMember } from '../../members';
import { homeTown } from '../../places/towns';
import { seedMedia } from '../media/seedMedia';
import type { Seeding } from '../seeding';
import { samplePerson, sampleProfile } from './sampleProfile';

const mayasDevices: (Device & { daysAgo: number })[] = [
  { loginType: 'email', appPlatform: 'ios', ip: '203.0.113.24', deviceToken: 'mayas-old-phone', daysAgo: 2 },
  { loginType: 'google', appPlatform: 'web', ip: '198.51.100.7', deviceToken: 'mayas-laptop', daysAgo: 9 },
  { loginType: 'email', appPlatform: 'android', ip: '192.0.2.115', daysAgo: 40 },
];

/** As an administrator it is in no list; as a sample member it answers. */
function addSupportMember({ world, dice }: Seeding) {
  // `sample` is what `reactLater` asks for, and `admin` keeps the account out of `onlookers`. The
  // id is the shared constant, not a generated one, so other code can refer to this member.
  const support = addMember(world, {
    _id: SUPPORT_MEMBER_ID,
    username: 'support',
    signupFinished: true,
    admin: true,
    sample: true,
    created: world.clock.ago(400 * DAY),
    awayMinutes: 0,
  });
  Object.assign(support.profile, {
    firstName: 'Talvoren Support',
    describeYourself: 'Write to us whenever you need help.',
  });
  // This profile is rolled just to derive a face and is then dropped; the account keeps the name
  // and text set above.
  const person = samplePerson(dice, sampleProfile(world, dice, 'WOMAN', homeTown));
  seedMedia(world, dice, support, person, { photos: ['public'] });
}

export function seedAccounts(seeding: Seeding) {
  const { world, maya } = seeding;
  addSupportMember(seeding);
  // `daysAgo` is taken out first, so the session gets the device's own fields and the age becomes
  // a point in time.
  for (const { daysAgo, ...device } of mayasDevices) {
    seedSession(world, maya.member, device, world.clock.ago(daysAgo * DAY));
  }
}
