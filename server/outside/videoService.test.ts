/*
 * Tests the video service over real HTTP, with tokens issued directly in the server's world.
 * Joining opens a stream of signals, and letters are sent by separate posts that name the sender's
 * token. To show that something was not delivered, a test sends a second thing that must arrive
 * and checks that it is the next signal.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Signal } from '../../src/device/live/browser/signals';
import { serverForTests } from '../testKit';
import type { VideoPass } from '../world/live/videoPasses';
import { issueVideoToken, revokeVideoTokens, seatsIn } from './videoService';

const server = serverForTests();
const letter = { switches: { camera: true, microphone: true } };

const post = (path: string, body: object) =>
  fetch(`${server.url}/video/${path}`, { method: 'POST', body: JSON.stringify(body) });
const tokenFor = (memberId: string, role: VideoPass['role'] = 'viewer') =>
  issueVideoToken(server.world, { callId: 'stream', memberId, role });
const seated = () => seatsIn(server.world, 'stream').map(({ pass }) => pass.memberId);
/**
 * Seat ids are looked up among those present, so this is undefined once the member has gone.
 */
const seatOf = (memberId: string) =>
  seatsIn(server.world, 'stream').find(({ pass }) => pass.memberId === memberId)?.id;

/** Each step of a test causes one signal at most, so a chunk is a signal. */
async function join(memberId: string, token = tokenFor(memberId), callId = 'stream') {
  // The default token is made anew for each call, so two plain joins of one member use two tokens.
  // The reader stays open, which keeps the member seated.
  const reader = (await post('join', { token, callId, memberId })).body?.getReader();
  // Reads one chunk and takes off the `data: ` that starts an event. It waits until a signal
  // comes, so a missing signal stalls the test instead of failing it.
  const next = async (): Promise<Signal> =>
    JSON.parse(new TextDecoder().decode((await reader?.read())?.value).replace('data: ', ''));
  return {
    token,
    next,
    first: await next(),
    write: (to?: string) => post('letter', { token, to, letter }),
    hangUp: () => reader?.cancel(),
  };
}

void test('a token admits only its own member, to its own call', async () => {
  const token = tokenFor('ann');
  assert.equal((await post('join', { token: 'made up', callId: 'stream', memberId: 'ann' })).status, 401);
  assert.equal((await post('join', { token, callId: 'stream', memberId: 'ben' })).status, 401);
  // The token is genuine and the member is right, so the request is accepted; the wrong call shows
  // only in the first signal.
  assert.deepEqual((await join('ann', token, 'another')).first, { type: 'dismissed' });
  assert.deepEqual(seated(), []);
});

void test('viewers meet the host only, who hears when one goes', async () => {
  const host = await join('host', tokenFor('host', 'host'));
  const [ann, ben] = [await join('ann'), await join('ben')];
  // Ann is already seated, but Ben is told of the host alone.
  assert.deepEqual(ben.first, { type: 'admitted', others: [seatOf('host')] });

  // Ben's letter goes first. Ann's next signal is the host's letter, so Ben's never reached her.
  await ben.write(seatOf('ann'));
  await host.write(seatOf('ann'));
  assert.deepEqual(await ann.next(), { type: 'letter', from: seatOf('host'), letter });

  // Read before hanging up, as the seat can't be found afterwards.
  const seat = seatOf('ben');
  await ben.hangUp();
  assert.deepEqual(await host.next(), { type: 'left', seat });
});

void test('a revoked viewer is cut off at the host, and stays out', async () => {
  const host = await join('host', tokenFor('host', 'host'));
  const [ann, ben] = [await join('ann'), await join('ben')];
  const seat = seatOf('ann');

  revokeVideoTokens(server.world, 'stream', 'ann');
  assert.deepEqual(await ann.next(), { type: 'dismissed' });
  assert.deepEqual(await host.next(), { type: 'left', seat });
  // Her old token is used on purpose: a new one would not show that the revoked one stays useless.
  assert.deepEqual((await join('ann', ann.token)).first, { type: 'dismissed' });

  // Ann writes before Ben, yet the host next hears from Ben, so her letter was dropped.
  await ann.write(seatOf('host'));
  await ben.write(seatOf('host'));
  assert.deepEqual(await host.next(), { type: 'letter', from: seatOf('ben'), letter });
});

void test("a member's second browser takes the place of the first", async () => {
  const first = await join('ann');
  await join('ann');
  assert.deepEqual(await first.next(), { type: 'dismissed' });
  assert.deepEqual(seated(), ['ann']);
});
