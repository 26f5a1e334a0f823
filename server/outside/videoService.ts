import { randomBytes, randomUUID } from 'node:crypto';
import type { Letter } from '../../src/device/live/browser/signals';
import { type Call, HttpError, isRecord, json, readJson, type Route } from '../http/route';
import type { Seat, VideoPass } from '../world/live/videoPasses';
import type { World } from '../world/world';

const counterparts = { host: 'viewer', viewer: 'host', partner: 'partner' } as const;

/** A token that admits this member to this call, and to nothing else. */
export function issueVideoToken(world: World, grant: Omit<VideoPass, 'token' | 'revoked'>) {
  const token = randomBytes(24).toString('base64url');
  world.videoPasses.push({ ...grant, token, revoked: false });
  return token;
}

/** Puts one member out of a call, or else everybody: their pictures stop, and their tokens admit no more. */
export function revokeVideoTokens(world: World, callId: string, memberId?: string) {
  for (const pass of world.videoPasses) {
    if (pass.callId === callId && (!memberId || pass.memberId === memberId)) pass.revoked = true;
  }
  for (const seat of seatsIn(world, callId)) if (seat.pass.revoked) dismiss(world, seat);
}

/** The browsers that are in a call now. */
export const seatsIn = ({ videoSeats }: World, callId: string) =>
  videoSeats.filter(({ pass }) => pass.callId === callId);

/** Viewers never meet each other. */
const facing = (world: World, { callId, role, memberId }: VideoPass) =>
  seatsIn(world, callId).filter(({ pass }) => pass.role === counterparts[role] && pass.memberId !== memberId);

function vacate(world: World, seat: Seat) {
  if (!world.videoSeats.includes(seat)) return;
  world.videoSeats = world.videoSeats.filter((taken) => taken !== seat);
  for (const other of facing(world, seat.pass)) other.tell({ type: 'left', seat: seat.id });
}

function dismiss(world: World, seat: Seat) {
  seat.tell({ type: 'dismissed' });
  vacate(world, seat);
}

function admit(world: World, seat: Seat) {
  const { pass } = seat;
  // A member is in a call once: the browser that came last takes the place.
  for (const earlier of seatsIn(world, pass.callId)) {
    if (earlier.pass.memberId === pass.memberId) dismiss(world, earlier);
  }
  world.videoSeats.push(seat);
  const others = facing(world, pass).map(({ id }) => id);
  seat.tell({ type: 'admitted', others, clipPath: pass.clipPath });
}

async function readSigned({ request, world }: Call) {
  const sent = await readJson(request);
  const body = isRecord(sent) ? sent : {};
  const pass = world.videoPasses.find(({ token }) => token === body.token);
  if (!pass) throw new HttpError(401, 'This token is unknown.');
  return { pass, body };
}

export const videoServiceRoutes: Route[] = [
  {
    method: 'POST',
    path: '/video/join',
    async answer(call) {
      const { pass, body } = await readSigned(call);
      if (body.memberId !== pass.memberId) throw new HttpError(401, "This token is another member's.");
      return {
        status: 200,
        events(tell) {
          const seat: Seat = { id: randomUUID(), pass, tell };
          if (pass.revoked || body.callId !== pass.callId) seat.tell({ type: 'dismissed' });
          else admit(call.world, seat);
          return () => vacate(call.world, seat);
        },
      };
    },
  },
  {
    method: 'POST',
    path: '/video/letter',
    async answer(call) {
      const { pass, body } = await readSigned(call);
      const sender = call.world.videoSeats.find((seat) => seat.pass === pass);
      const receiver = facing(call.world, pass).find(({ id }) => id === body.to);
      // Either may just have left, and learns of it on the line.
      if (sender) receiver?.tell({ type: 'letter', from: sender.id, letter: body.letter as Letter });
      return json({});
    },
  },
];
