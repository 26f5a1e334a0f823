import { randomBytes } from 'node:crypto';
import { DAY, HOUR, MINUTE } from '../clock';
import type { World } from '../world';

const lifetimes = {
  captcha: 2 * MINUTE,
  googleCode: 5 * MINUTE,
  googleToken: HOUR,
  appleToken: HOUR,
  spotifyCode: 5 * MINUTE,
  tiktokCode: 5 * MINUTE,
  instagramCode: 5 * MINUTE,
  emailVerification: 7 * DAY,
  passwordReset: HOUR,
};

type Kind = keyof typeof lifetimes;

/** A secret that stands for something (an address, a member's id) for a while. */
export type Ticket = { kind: Kind; secret: string; subject: string; expires: Date };

export function issueTicket(world: World, kind: Kind, subject: string) {
  const secret = randomBytes(24).toString('base64url');
  world.tickets.push({ kind, secret, subject, expires: world.clock.ahead(lifetimes[kind]) });
  return secret;
}

/** What the secret stands for; nothing when it is unknown or too old. */
export const readTicket = ({ tickets, clock }: World, kind: Kind, secret: unknown) =>
  tickets.find((ticket) => ticket.kind === kind && ticket.secret === secret && !clock.isPast(ticket.expires))
    ?.subject;

/** Reads a ticket that is good for one use. */
export function spendTicket(world: World, kind: Kind, secret: unknown) {
  const subject = readTicket(world, kind, secret);
  world.tickets = world.tickets.filter((ticket) => ticket.secret !== secret);
  return subject;
}
