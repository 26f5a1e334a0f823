import { randomBytes } from 'node:crypto';
import { highestFirst } from '../lists';
import type { Member } from '../members';
import type { World } from '../world';

type PushTokens = { expoPushToken?: string | null; deviceToken?: string | null };

/** How and where a member signed in. */
export type Device = PushTokens & {
  loginType: 'email' | 'google' | 'apple';
  appPlatform?: string | null;
  ip?: string;
  userAgent?: string;
};

export type Session = Device & { token: string; memberId: string; updatedDate: Date; seeded?: true };

const newToken = () => randomBytes(24).toString('base64url');

/** Gives the new session's token. A device holds one session: its former one ends. */
export function openSession(world: World, member: Member, device: Device) {
  const token = newToken();
  if (device.deviceToken) signOutDevice(world, member, device.deviceToken);
  const session = { ...device, token, memberId: member._id, updatedDate: world.clock.now() };
  world.sessions.push(session);
  setPushTokens(world, session, device);
  return token;
}

/** A session that was left behind on the device loses them, or its member's pushes would reach the next one. */
export function setPushTokens(world: World, session: Session, { expoPushToken, deviceToken }: PushTokens) {
  for (const other of world.sessions) {
    if (expoPushToken && other.expoPushToken === expoPushToken) other.expoPushToken = null;
  }
  Object.assign(session, { expoPushToken, deviceToken });
}

export function signOutDevice(world: World, member: Member, deviceToken: string) {
  world.sessions = world.sessions.filter(
    (session) => session.memberId !== member._id || session.deviceToken !== deviceToken,
  );
}

export function endSessions(world: World, { _id }: Member) {
  world.sessions = world.sessions.filter(({ memberId }) => memberId !== _id);
}

export function seedSession(world: World, { _id }: Member, device: Device, updatedDate: Date) {
  world.sessions.push({ ...device, token: newToken(), memberId: _id, updatedDate, seeded: true });
}

/** Those that somebody has opened, oldest first: the seed's are held by nobody. */
export const openedSessions = (world: World) => world.sessions.filter(({ seeded }) => !seeded);

/** The one used last comes first. */
export const sessionsOf = (world: World, { _id }: Member) =>
  highestFirst(
    world.sessions.filter(({ memberId }) => memberId === _id),
    (session) => session.updatedDate,
  );

export const hasPush = (world: World, member: Member) =>
  sessionsOf(world, member).some(({ expoPushToken }) => expoPushToken);
