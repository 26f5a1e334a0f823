/*
 * Drives the sign-up through the API, from a fresh account over its credentials and birth date to
 * the first login, and then reads the server's own records to see what changed. Each test begins
 * with join, which opens an unfinished account and offers its next steps as short calls. One test
 * finishes with the same address that the next one claims anew, so they count on a world that
 * starts afresh for each.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  FINISH_SIGNUP,
  INIT_JOIN_SIGNUP,
  LOGIN,
  SET_EMAIL_AUTH,
  SET_GOOGLE_AUTH,
  SET_ONBOARDING_STATUS,
  SET_SIGNUP_STEP,
  SIGNUP_SET_BIRTH_DATE,
  SIGNUP_SET_INVITED_BY,
  START_SIGNUP_PROCESS,
  VALIDATE_SIGNUP_PHOTOS,
  GOOGLE_LOGIN,
} from '../../../src/api/auth';
import { ME } from '../../../src/api/main/me';
import { serverForTests } from '../../testKit';
import { issueTicket } from '../../world/account/tickets';
import { memberOf } from '../../world/members';

const server = serverForTests();
const email = 'ada@example.org';
const newPassword = 'Abcdefgh12';
const birthdate = '1990-05-16T22:00:00.000Z';

/**
 * Gives a client that is signed in as the newcomer, and the member's live record beside it, so
 * that a test can hold the stored values against the answers. The defaults are valid; a test
 * passes just the value that it wants refused.
 */
async function join() {
  const { initJoinSignup } = await server.client().ask(INIT_JOIN_SIGNUP, { args: { lang: 'en' } });
  const { userId, token } = initJoinSignup;
  const { ask } = server.client(token);
  return {
    ask,
    userId,
    member: memberOf(server.world, userId),
    setEmail: (address = email, password = newPassword) =>
      ask(SET_EMAIL_AUTH, { userId, email: address, newPassword: password }),
    setBirthDate: (date = birthdate) => ask(SIGNUP_SET_BIRTH_DATE, { args: { userId, birthdate: date } }),
    finish: () => ask(FINISH_SIGNUP, { args: { userId, deviceToken: 'phone' } }),
  };
}

const login = () =>
  server
    .client()
    .ask(LOGIN, { args: { username: email, password: newPassword, ...server.control.solveCaptcha() } });
/**
 * Opens the link of a mail by its place in the outbox: 0 is the first message, -1 the newest.
 */
const follow = async (mail: number) => {
  const message = server.world.outbox.at(mail);
  assert.ok(message?.kind === 'mail' && message.link);
  return (await fetch(message.link)).status;
};

test('a join signs in once it is finished and its address is verified', async () => {
  const ada = await join();
  // Finishing asks for a way to sign in first and for the birth date second, so the two gaps are
  // filled in that order.
  await assert.rejects(ada.finish(), /way to sign in/);
  await ada.setEmail();
  await assert.rejects(ada.finish(), /birth date/);
  await ada.setBirthDate();
  await ada.finish();
  await assert.rejects(login(), /verify your email/);

  assert.equal(await follow(-1), 200);
  assert.ok((await login()).login.authenticated);
  assert.equal(ada.member.profile.birthDate?.toISOString(), birthdate);
});

test('a verified address lets nobody past the birth date, and a link proves only its own address', async () => {
  const ada = await join();
  await ada.setEmail('typo@example.org');
  await ada.setEmail();
  // The second setEmail replaced the mistyped address, so the link of the first mail no longer
  // fits the member.
  assert.equal(await follow(0), 400);
  assert.equal(ada.member.emailVerified, false);
  await follow(1);
  // The address is verified by now, so the login gets past that check and stops at the next one.
  await assert.rejects(login(), /never finished/);
});

test('finishing can be repeated, and pays the invitee once, but not yet the inviter', async () => {
  const ada = await join();
  const jonas = server.member('jonas');
  const invite = (inviteCode: string) => ada.ask(SIGNUP_SET_INVITED_BY, { userId: ada.userId, inviteCode });
  // One is an unknown name, the other the newcomer's own id, which can't serve while the sign-up
  // is open.
  for (const code of ['nobody', ada.userId]) await assert.rejects(invite(code), /not valid/);
  // A user name and an id both work. The later call replaces the earlier, so jonas ends up as the
  // inviter.
  for (const code of ['maya', jonas._id]) await invite(code);
  const token = issueTicket(server.world, 'googleToken', email);
  await ada.ask(SET_GOOGLE_AUTH, { userId: ada.userId, token });
  await ada.setBirthDate();

  // The second call must not fail, and both tokens have to lead to the same account.
  for (const { finishSignup } of [await ada.finish(), await ada.finish()]) {
    assert.equal((await server.client(finishSignup.token).ask(ME)).me._id, ada.userId);
  }
  // Two finishes leave 100 credits and not 200, so the welcome was paid on the first one alone.
  assert.deepEqual(
    [ada.member.account.credits, jonas.invitedMemberCount, jonas.account.credits],
    [100, 0, 1000],
  );
  assert.ok((await server.client().ask(GOOGLE_LOGIN, { args: { token } })).googleLogin.authenticated);
});

test("no step touches another's account, or one whose sign-up is over", async () => {
  const { userId: stranger } = await join();
  const { ask } = server.as('maya');
  // These are functions, not promises, so that a request is sent when its turn comes. The list
  // holds the steps that close with the sign-up; finishing and the photo check stay open after it
  // and are tried apart.
  const changes = (userId: string) => [
    () => ask(SET_EMAIL_AUTH, { userId, email, newPassword }),
    () => ask(SET_GOOGLE_AUTH, { userId, token: issueTicket(server.world, 'googleToken', email) }),
    () => ask(SIGNUP_SET_BIRTH_DATE, { args: { userId, birthdate } }),
    () => ask(SIGNUP_SET_INVITED_BY, { userId, inviteCode: 'jonas' }),
  ];
  for (const step of changes(stranger)) await assert.rejects(step, /not your sign-up/);
  await assert.rejects(ask(FINISH_SIGNUP, { args: { userId: stranger } }), /not your sign-up/);
  await assert.rejects(ask(VALIDATE_SIGNUP_PHOTOS, { userId: stranger }), /not your sign-up/);
  for (const step of changes(server.member('maya')._id)) await assert.rejects(step, /already finished/);
});

test("credentials are checked, and only an abandoned sign-up's address can be taken", async () => {
  const abandoned = await join();
  await assert.rejects(abandoned.setEmail('ada@example'), /Invalid email/);
  // This is newPassword without its last character.
  await assert.rejects(abandoned.setEmail(email, 'Abcdefgh1'), /too weak/);
  await abandoned.setEmail();

  const start = (address: string) =>
    server.client().ask(START_SIGNUP_PROCESS, { email: address, newPassword, lang: 'de' });
  const count = server.world.members.length;
  // Capitals don't make it another address. The refusal comes before an account is made, so the
  // number of members stays.
  await assert.rejects(start('MAYA@talvoren.example'), /already in use/);
  assert.equal(server.world.members.length, count);

  const { startSignupProcess } = await start(email);
  assert.equal(memberOf(server.world, startSignupProcess.userId).email, email);
  assert.equal(abandoned.member.email, undefined);
});

test('the first minute of an 18th birthday counts in the easternmost zone, and 17 never does', async () => {
  const ada = await join();
  // The clock now stands at 2030-02-28T10:00Z, when 1 March begins at UTC+14. The server looks one
  // day ahead, to 1 March 10:00Z, so a birth at 2012-02-29T10:00Z gives 18. A birth on 3 March
  // 2012 still gives 17.
  server.world.clock.move(Date.parse('2030-03-01T00:00+14:00') - Date.now());
  await ada.setBirthDate('2012-03-01T00:00:00+14:00');
  await assert.rejects(ada.setBirthDate('2012-03-03T00:00:00Z'), /at least 18/);
});

test('a photo passes while it is processed or waits for review, not when rejected or private', async () => {
  const { ask, userId } = await join();
  const validate = () => ask(VALIDATE_SIGNUP_PHOTOS, { userId });
  await assert.rejects(validate(), /no usable photo/);

  // Borrows a photo that is already in the world and hands it to the newcomer.
  const [photo] = server.world.photos;
  assert.ok(photo);
  const own = { ownerId: userId, album: 'public', uploadComplete: false, verified: false, approved: false };
  Object.assign(photo, own);
  await validate();
  // Each turn starts from own again, so the changes don't add up: the first photo is reviewed but
  // not approved, the second unreviewed but private.
  for (const change of [{ verified: true }, { album: 'private' }]) {
    Object.assign(photo, own, change);
    await assert.rejects(validate(), /no usable photo/);
  }
});

test('the progress marks keep the words they know', async () => {
  const { ask, member } = await join();
  await ask(SET_SIGNUP_STEP, { step: 'photos' });
  await ask(SET_ONBOARDING_STATUS, { status: 'skipped' });
  // Words are matched with their capitals, and a refused one must leave the earlier mark in place.
  await assert.rejects(ask(SET_SIGNUP_STEP, { step: 'Photos' }));
  await assert.rejects(ask(SET_ONBOARDING_STATUS, { status: 'done' }));
  assert.deepEqual([member.signupStep, member.onboardingStatus], ['photos', 'skipped']);
});
