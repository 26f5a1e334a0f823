import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { LOGIN } from '../../src/api/auth';
import { CURRENT_APP_VERSION, ME, ME_PROFILE, UPDATE_PROFILE } from '../../src/api/main/me';
import { ME_PHOTOS } from '../../src/api/main/uploads';
import { serverForTests } from '../testKit';
import { accounts } from '../world/account/accounts';
import { HOUR } from '../world/clock';
import { send } from '../world/notifications/outbox';
import { createTraffic } from './traffic';

const server = serverForTests();

const rename = (firstName: string) => server.as('maya').ask(UPDATE_PROFILE, { profile: { firstName } });
const firstName = () => server.member('maya').profile.firstName;

test('a failed operation is not carried out, as often as asked, and others go on', async () => {
  // Faults for one operation are used up in the order they were set: two refusals, then one 503,
  // so the fourth rename goes through.
  server.control.fail('updateProfile', 'Not now.', 2);
  server.control.failWithStatus('updateProfile', 503, 1);
  // This query must succeed and must not use up any of the faults set for `updateProfile`.
  await server.as('maya').ask(ME);
  for (const message of ['Not now.', 'Not now.', 'HTTP 503'])
    await assert.rejects(rename('Mia'), { message });
  assert.equal(firstName(), 'Maya');
  await rename('Mia');
});

test('a fault for "query" meets every query and no mutation', async () => {
  server.control.fail('query', 'Not now.');
  await assert.rejects(server.as('maya').ask(ME), { message: 'Not now.' });
  await assert.rejects(server.as('maya').ask(ME_PROFILE), { message: 'Not now.' });
  await rename('Mia');
});

test('a thin answer holds only what the schema promises', async () => {
  server.control.thin('query');
  const { username, email, account } = (await server.as('maya').ask(ME)).me;
  const { firstName } = (await server.as('maya').ask(ME_PROFILE)).meProfile;
  // What may be null comes back as null and the list as empty, while `username` keeps its value
  // because the schema does not let it be null.
  const { mePhotos } = await server.as('maya').ask(ME_PHOTOS);
  assert.deepEqual([username, email, account, firstName, mePhotos], ['maya', null, null, null, []]);
});

test('an operation whose answer is lost has been carried out', async () => {
  server.control.loseAnswer('updateProfile');
  // A broken connection makes fetch reject with a TypeError, not with an HTTP or GraphQL message.
  // No count was given, so the second rename loses its answer too, yet the stored name follows
  // both.
  await assert.rejects(rename('Mia'), TypeError);
  await assert.rejects(rename('Mira'), TypeError);
  assert.equal(firstName(), 'Mira');
});

test('a late answer is held until the faults are cleared', async () => {
  server.control.lag('updateProfile', 60_000);
  const answer = rename('Mia');
  // Waits until the server has stored the name, which shows that the delay falls on the answer and
  // not on the work.
  while (firstName() !== 'Mia') await pause(5);
  const laterAnswer = server.as('jonas').ask(ME);
  // Jonas asks later but is answered first, so 'held' wins the race only while Maya's answer is
  // still waiting.
  assert.equal(await Promise.race([answer, laterAnswer.then(() => 'held')]), 'held');
  server.control.clearFaults();
  await answer;
});

test('a late answer is not held when the faults are cleared before it is ready', async () => {
  const traffic = createTraffic();
  traffic.faults.push({ kind: 'lag', operation: 'me', ms: 60_000 });
  // The fault is picked before the clearing and held after it, as for a request that is still
  // being worked on when the faults are cleared.
  const mishap = traffic.mishapFor('me');
  traffic.clearFaults();
  assert.ok(mishap?.kind === 'lag');
  // A hold that returns at once settles before even a timer of 0 ms, so the race gives undefined.
  // A real wait of 60 seconds would give 'held'.
  assert.equal(await Promise.race([traffic.hold(mishap), pause(0, 'held')]), undefined);
});

test('moving the clock does the work that comes due, in order and each at its time', () => {
  const { clock } = server.world;
  const start = clock.now().getTime();
  const hours: number[] = [];
  const note = () => hours.push(Math.round((clock.now().getTime() - start) / HOUR));
  clock.after(9 * HOUR, note);
  clock.after(3 * HOUR, note);
  // Work that comes due may schedule more work inside the same move: due at hour 1, it adds a note
  // for hour 2, which must run before the one for hour 3. The note for hour 9 lies beyond the move
  // of 5 hours.
  clock.after(HOUR, () => clock.after(HOUR, note));
  server.control.moveClock(5 * 3600);
  assert.deepEqual(hours, [2, 3]);
});

test('a reset forgets changes, sessions, faults, requests, mails and the moved clock', async () => {
  const { world, control } = server;
  const client = server.as('maya');
  await rename('Mia');
  send(world, { kind: 'sms', to: '+4915100000000', text: 'Your code is 123456.', code: '123456' });
  assert.equal(control.outbox.length, 1);
  control.fail('me', 'Not now.');
  // Left behind on purpose: the last step moves the clock by 72 hours, past these 48, and would
  // trip this if the reset had kept the work.
  world.clock.after(48 * HOUR, () => assert.fail('Work of the former world was done.'));
  control.moveClock(3600);

  control.reset();
  assert.deepEqual([firstName(), control.requests, control.outbox], ['Maya', [], []]);
  // The two clocks are read one after the other, so a second of difference is allowed. A clock
  // still moved by an hour would be 3,600,000 ms off.
  assert.ok(Math.abs(world.clock.now().getTime() - Date.now()) < 1000);
  // This client was made before the reset, so its session is gone.
  await assert.rejects(client.ask(ME), { message: 'HTTP 401' });
  control.moveClock(72 * 3600);
});

test('tests can read what was sent, but the control page shows no credentials', async () => {
  const { username, password } = accounts.maya;
  const args = { username, password, ...server.control.solveCaptcha() };
  await server.client('stale-token').ask(LOGIN, { args });
  assert.deepEqual(server.control.requests, [
    {
      service: 'api-auth',
      operationName: 'login',
      field: 'login',
      variables: { args },
      authorization: 'Bearer stale-token',
    },
  ]);
  const state = await (await fetch(`${server.url}/control/api/state`)).text();
  assert.ok(state.includes('login') && !state.includes(password) && !state.includes('stale-token'));
});

test('the HTTP API runs the same controls and checks their arguments', async () => {
  const run = async (name: string, ...args: unknown[]) =>
    (await fetch(`${server.url}/control/api/${name}`, { method: 'POST', body: JSON.stringify(args) })).status;
  assert.equal(await run('setAppVersion', '1.10.0'), 200);
  assert.deepEqual(await server.client().ask(CURRENT_APP_VERSION), { currentAppVersion: '1.10.0' });
  // 'soon' fails the type check of the field, 'nobody' passes it but is refused by the control
  // itself, and 'constructor' is no control, although every plain object inherits a property of
  // that name.
  assert.deepEqual(
    [await run('moveClock', 'soon'), await run('ban', 'nobody'), await run('constructor')],
    [400, 400, 404],
  );
});
