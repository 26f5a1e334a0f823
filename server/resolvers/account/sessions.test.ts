/*
 * Tests signing in and out, the answers to bad or missing tokens, the device list, and the borders
 * between the services. `login` goes the whole way through the mutation and returns a client that
 * holds the new token, while `server.as` gives a signed-in client without that step.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { parse } from 'graphql';
import { DEVICES, LOGIN, LOGOUT, REMOVE_AUTH_FOR_DEVICE_TOKEN } from '../../../src/api/auth';
import { CURRENT_APP_VERSION, ME } from '../../../src/api/main/me';
import { serverForTests } from '../../testKit';
import { accounts } from '../../world/account/accounts';
import { openedSessions } from '../../world/account/sessions';

const server = serverForTests();
const { maya } = accounts;
const banned = {
  message: 'Your account has been banned. Account is banned for not following the user terms and policy.',
};

async function login(username: string, password = maya.password, deviceToken?: string) {
  // Each sign-in brings its own solved captcha, so a refusal in these tests is never about that.
  const args = { username, password, deviceToken, ...server.control.solveCaptcha() };
  const { login } = await server.client().ask(LOGIN, { args });
  return server.client(login.token ?? '');
}

test('each ready account signs in by name or address, however it is typed', async () => {
  for (const { username, email } of Object.values(accounts)) {
    // The address is tried in capitals and with spaces around it, as a phone's keyboard may leave
    // it.
    for (const name of [username, ` ${email.toUpperCase()} `]) {
      const { me } = await (await login(name)).ask(ME);
      assert.equal(me.username, username);
      assert.equal(me.moderator, username === accounts.moderator.username);
    }
  }
});

test('a sign-in is refused, and opens no session', async () => {
  const wrong = { message: 'Wrong username or password.' };
  await assert.rejects(login('maya', 'not her password'), wrong);
  await assert.rejects(login('nobody'), wrong);

  // The password is right here, so the refusal comes from the unverified address alone.
  server.member('jonas').emailVerified = false;
  await assert.rejects(login('jonas'), /verify your email/);

  server.control.ban('maya');
  await assert.rejects(login('maya'), banned);
  // A banned account with a wrong password gets the common answer: only someone who knows the
  // password learns of the ban.
  await assert.rejects(login('maya', 'not her password'), wrong);
  assert.deepEqual(openedSessions(server.world), []);
});

test('no token, an unknown token and a ban each get their own answer', async () => {
  await assert.rejects(server.client().ask(ME), { message: 'Missing authorization token in request.' });

  const stranger = server.client('made-up');
  const response = await stranger.post(ME);
  // An unknown token is turned away with a bare 401, while a missing one gets an error message
  // with a reason.
  assert.deepEqual([response.status, await response.text()], [401, 'Unauthorized']);
  // The same client may still ask for the app's version, which does not depend on a valid session.
  assert.deepEqual(await stranger.ask(CURRENT_APP_VERSION), { currentAppVersion: '1.0.0' });

  // The client is signed in before the ban, so the ban has to reach sessions that are already
  // open.
  const client = server.as('maya');
  server.control.ban('maya');
  await assert.rejects(client.ask(ME), banned);
});

test('signing out ends that session alone, and can be repeated', async () => {
  const [phone, tablet] = [await login('maya'), await login('maya')];
  // The second request comes from a session that the first has ended, and must get the same
  // answer.
  assert.deepEqual(await phone.ask(LOGOUT, { args: {} }), await phone.ask(LOGOUT, { args: {} }));
  await assert.rejects(phone.ask(ME), { message: 'HTTP 401' });
  await tablet.ask(ME);
});

test("a device is listed once and can be signed out, but not from another's account", async () => {
  await login('maya', maya.password, 'phone');
  // A second sign-in with the same device token; the list below still names `phone` once.
  const phone = await login('maya', maya.password, 'phone');
  const tablet = await login('maya', maya.password, 'tablet');
  // Jonas gets no error, but the list below still holds Maya's phone.
  await server.as('jonas').ask(REMOVE_AUTH_FOR_DEVICE_TOKEN, { deviceToken: 'phone' });
  const { devices } = await tablet.ask(DEVICES);
  const tokens = devices.map(({ deviceToken }) => deviceToken);
  // Sorting compares null as the text "null", which puts it between `mayas-old-phone` and `phone`.
  assert.deepEqual(tokens.sort(), ['mayas-laptop', 'mayas-old-phone', null, 'phone', 'tablet']);

  await tablet.ask(REMOVE_AUTH_FOR_DEVICE_TOKEN, { deviceToken: 'phone' });
  await assert.rejects(phone.ask(ME), { message: 'HTTP 401' });
});

test('a service refuses the documents of another, and the moderator service refuses members', async () => {
  const client = server.as('maya');
  // Reads the first GraphQL error from the raw response, as the wording is what tells the refusals
  // apart.
  const refusal = async (response: Promise<Response>) => (await (await response).json()).errors[0].message;
  assert.match(await refusal(client.post(ME, {}, 'api-auth')), /Unknown type|Cannot query field/);
  // Maya is signed in but no moderator, so she is refused for her role and not for her token.
  assert.equal(
    await refusal(client.post(parse('{ reelsForReview { _id } }'), {}, 'api-moderator')),
    'Only moderators may do this.',
  );
});
