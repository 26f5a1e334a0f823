import { randomBytes } from 'node:crypto';
import { highestFirst } from './lists';
import type { Member } from './members';
import type { World } from './world';

/** How and where a member signed in. */
export type Device = {
  loginType: 'email' | 'google' | 'apple';
  appPlatform?: string | null;
  ip?: string;
  userAgent?: string;
  expoPushToken?: string | null;
  deviceToken?: string | null;
};

export type Session = Device & { token: string; memberId: string; updatedDate: Date };

/** Gives the new session's token. A device holds one session: its former one ends. */
export function openSession(world: World, member: Member, device: Device) {
  const token = randomBytes(24).toString('base64url');
  if (device.deviceToken) signOutDevice(world, member, device.deviceToken);
  world.sessions.push({ ...device, token, memberId: member._id, updatedDate: world.clock.now() });
  return token;
}

export function signOutDevice(world: World, member: Member, deviceToken: string) {
  world.sessions = world.sessions.filter(
    (session) => session.memberId !== member._id || session.deviceToken !== deviceToken,
  );
}

/** The one used last comes first. */
export const sessionsOf = (world: World, { _id }: Member) =>
  highestFirst(
    world.sessions.filter(({ memberId }) => memberId === _id),
    (session) => session.updatedDate,
  );

export const hasPush = (world: World, member: Member) =>
  sessionsOf(world, member).some(({ expoPushToken }) => expoPushToken);
