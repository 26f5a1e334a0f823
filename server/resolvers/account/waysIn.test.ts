/*
 * Tries the ways into an account against a running server: password and captcha, Google, Apple, a
 * plain join and a password reset. Tokens come either straight from the test control or by walking
 * through the consent page as a browser or phone would, and are then traded for a session by a
 * login or a sign-up. To see whose session it is, a test asks for ME with the new token or looks
 * into the server's records.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import {
  APPLE_LOGIN,
  GOOGLE_LOGIN,
  INIT_APPLE_SIGNUP,
  INIT_GOOGLE_SIGNUP,
  INIT_JOIN_SIGNUP,
  LOGIN,
  RESET_PASSWORD,
} from '../../../src/api/auth';
import { ME } from '../../../src/api/main/me';
import { serverForTests } from '../../testKit';
import { accounts, googleAccounts } from '../../world/account/accounts';
import { memberOf } from '../../world/members';
import { visibleIds } from '../../world/people/visibility';

const server = serverForTests();
const visitor = server.client();
const { maya, jonas } = accounts;
/**
 * As an object, it makes assert.rejects compare the whole message, where the patterns elsewhere
 * look for a part of it.
 */
const doubted = { message: 'Could not automatically verify you are a human...' };

/**
 * Takes a path on the server or a full address, such as a mail's link. Redirects aren't followed,
 * because consent reads its answer from the location header.
 */
const post = (url: string, form: Record<string, string> = {}) =>
  fetch(new URL(url, server.url), { method: 'POST', body: new URLSearchParams(form), redirect: 'manual' });

const login = (captcha: object, password = maya.password) =>
  visitor.ask(LOGIN, { args: { username: maya.username, password, ...captcha } });

/**
 * Fetches a token and names it as the login expects, so that the result can be spread into the
 * arguments.
 */
const solve = async (captchaVersion: string) => ({
  captcha: await (await post(`/captcha/token/${captchaVersion}`)).text(),
  captchaVersion,
});

const googleLogin = async (token: string) =>
  (await visitor.ask(GOOGLE_LOGIN, { args: { token } })).googleLogin;

/**
 * Returns the stored member, which lets a test finish the sign-up by hand or see what a later one
 * takes away.
 */
async function startGoogleSignup(email: string) {
  const args = { googleToken: server.control.outsideToken('google', email), lang: 'en' };
  const { initGoogleSignup } = await visitor.ask(INIT_GOOGLE_SIGNUP, { args });
  return memberOf(server.world, initGoogleSignup.userId);
}

/**
 * Picks an account on the consent page and returns what the redirect carries, be it in the query
 * or in the fragment. Without a location header the empty address throws, so a page that doesn't
 * redirect fails the test here.
 */
async function consent(account: string, question: Record<string, string>) {
  const { headers } = await post(`/google/consent?${new URLSearchParams(question)}`, { account });
  const { search, hash } = new URL(headers.get('location') ?? '');
  return Object.fromEntries(new URLSearchParams(search || hash.slice(1)));
}

test('a captcha token is good for one attempt, of its own kind, for two minutes', async () => {
  await assert.rejects(login({}), doubted);

  const spent = await solve('v2-invisible');
  // The password is wrong but the captcha was right, and that alone spends the token.
  await assert.rejects(login(spent, 'not her password'), /Wrong username/);
  await assert.rejects(login(spent), doubted);
  // A token of the invisible kind, handed in under the name of the visible one, gets that kind's
  // own message.
  await assert.rejects(login({ ...(await solve('v2-invisible')), captchaVersion: 'v2' }), /not solved/);

  const old = await solve('v2-invisible');
  // One second more than the two minutes.
  server.control.moveClock(121);
  await assert.rejects(login(old), doubted);
  await login(await solve('v2-invisible'));
});

test('the control makes the invisible check fail, or both', async () => {
  server.control.setCaptcha('invisible fails');
  // The token is fetched without trouble; it is the login that refuses it. The visible check still
  // works, so a visitor has a second chance.
  await assert.rejects(login(await solve('v2-invisible')), doubted);
  await login(await solve('v2'));

  server.control.setCaptcha('both fail');
  await assert.rejects(login(await solve('v2')), /not solved/);
});

test('a join makes a fresh account that nobody meets', async () => {
  const join = async () => (await visitor.ask(INIT_JOIN_SIGNUP, { args: { lang: 'de' } })).initJoinSignup;
  // Two joins in a row show that the made-up user names differ.
  const [{ userId, token }, other] = [await join(), await join()];
  const member = memberOf(server.world, userId);

  assert.equal((await server.client(token).ask(ME)).me._id, userId);
  assert.equal(member.settings.language, 'de');
  assert.notEqual(member.username, memberOf(server.world, other.userId).username);
  // The sign-up isn't finished, so maya must not come across the new account.
  assert.ok(!visibleIds(server.world, server.member('maya')).has(userId));
});

test('the consent page answers with the state, and only to our own addresses', async () => {
  // The & in the state would cut it short if the page didn't encode it for the redirect.
  const question = { redirect_uri: `${server.url}/oauthredirect.html`, response_type: 'token', state: 'a&b' };
  const { state, access_token = '' } = await consent(googleAccounts.known, question);
  assert.equal(state, 'a&b');
  const { token } = await googleLogin(access_token);
  assert.equal((await server.client(token ?? '').ask(ME)).me.username, maya.username);

  // Failures go back through the redirect too, with the state, so that the caller can match them
  // to its question.
  for (const account of [googleAccounts.failing, jonas.email]) {
    assert.deepEqual(Object.keys(await consent(account, question)), ['state', 'error', 'error_description']);
  }
  // A foreign host, a wrong path on the right host and no address at all. Both showing the page
  // and sending its form must refuse them.
  for (const redirect_uri of [
    'https://elsewhere.example/oauthredirect.html',
    `${server.url}/app/terms`,
    '',
  ]) {
    const address = `${server.url}/google/consent?${new URLSearchParams({ ...question, redirect_uri })}`;
    assert.equal((await fetch(address)).status, 400);
    assert.equal((await post(address, { account: googleAccounts.known })).status, 400);
  }
});

test("the phone's code is traded once, and only with the proof of its challenge", async () => {
  const question = {
    redirect_uri: 'com.talvoren.app:/oauthredirect',
    response_type: 'code',
    code_challenge: createHash('sha256').update('proof').digest('base64url'),
  };
  const newCode = async () => (await consent(googleAccounts.known, question)).code ?? '';
  const trade = async (code: string, code_verifier: string) =>
    (await post('/google/token', { code, code_verifier })).json();

  // Uses a code of its own, so the trades below don't depend on what a wrong guess does to a code.
  assert.deepEqual(await trade(await newCode(), 'guess'), { error: 'invalid_grant' });
  const code = await newCode();
  assert.ok((await googleLogin((await trade(code, 'proof')).access_token)).authenticated);
  // The proof is right, but the code has been spent.
  assert.deepEqual(await trade(code, 'proof'), { error: 'invalid_grant' });
});

test('a Google account signs in once its sign-up is finished; an abandoned one can start again', async () => {
  const token = server.control.outsideToken('google', googleAccounts.unknown);
  assert.deepEqual(
    { ...(await googleLogin(token)) },
    { authenticated: false, userExists: false, token: null },
  );

  const abandoned = await startGoogleSignup(googleAccounts.unknown);
  assert.equal((await googleLogin(token)).authenticated, false);
  const member = await startGoogleSignup(googleAccounts.unknown);
  // The second sign-up with the same account took both the address and the Google link from the
  // first.
  assert.deepEqual([abandoned.email, abandoned.integrations.google], [undefined, undefined]);

  // Set by hand, which skips the steps that this test isn't about.
  member.signupFinished = true;
  const session = server.client((await googleLogin(token)).token ?? '');
  assert.equal((await session.ask(ME)).me._id, member._id);
});

test("a made-up token, another provider's, a member's address and a ban are refused", async () => {
  await assert.rejects(googleLogin('made-up'), /not valid/);
  // The address is maya's own and the token is real, but it was issued for Apple.
  await assert.rejects(googleLogin(server.control.outsideToken('apple', maya.email)), /not valid/);
  await assert.rejects(startGoogleSignup(maya.email), /already in use/);
  await assert.rejects(startGoogleSignup(jonas.email), /already in use/);

  server.control.ban('maya');
  // The Google account is recognised as hers; the ban is what stops the session.
  await assert.rejects(googleLogin(server.control.outsideToken('google', maya.email)), /banned/);
});

test('an Apple account signs up, then in', async () => {
  const token = server.control.outsideToken('apple', 'new@talvoren.example');
  const { initAppleSignup } = await visitor.ask(INIT_APPLE_SIGNUP, {
    args: { appleToken: token, lang: 'en' },
  });
  memberOf(server.world, initAppleSignup.userId).signupFinished = true;
  assert.ok((await visitor.ask(APPLE_LOGIN, { args: { token } })).appleLogin.authenticated);
});

test('the link of a reset sets a strong password once, and ends the old sessions', async () => {
  const before = server.as('maya');
  const reset = (email: string) => visitor.ask(RESET_PASSWORD, { email });
  // A stranger and a member get the same answer, and the outbox below shows that one mail went
  // out.
  assert.deepEqual(await reset('nobody'), await reset('maya'));
  const [mail, ...others] = server.control.outbox;
  assert.ok(mail?.kind === 'mail' && mail.link);
  assert.deepEqual([mail.to, others], [maya.email, []]);

  // Opening the page and sending a weak password leave the link usable. The first strong password
  // spends it, and after that the answer is 410.
  assert.equal((await fetch(mail.link)).status, 200);
  assert.equal((await post(mail.link, { password: 'Abcdefgh1' })).status, 400);
  assert.equal((await post(mail.link, { password: 'Abcdefgh12' })).status, 200);
  assert.equal((await post(mail.link, { password: 'Abcdefgh13' })).status, 410);

  await assert.rejects(before.ask(ME), { message: 'HTTP 401' });
  // The default password here is the old one.
  await assert.rejects(login(server.control.solveCaptcha()), /Wrong username/);
  await login(server.control.solveCaptcha(), 'Abcdefgh12');
});
