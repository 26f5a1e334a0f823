import { answersDrawn, pass, passUntilSent, sent, signIn, standIn } from '@test/bed';
import { waitFor } from '@testing-library/react';
import { ANALYZE_PROFILE_IMAGE } from '@/api/ai';
import { DEVICES, RESET_PASSWORD } from '@/api/auth';
import { Ai_Mode } from '@/api/enums';
import { ME, ME_PROFILE, UPDATE_PROFILE } from '@/api/main/me';
import { PAGED_REELS } from '@/api/main/reels';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { wait } from '@/core/timers';
import { showError, useCurrentToast } from '@/core/toasts';
import { secureStorage } from '@/device/data/secureStorage';
import { storage } from '@/device/data/storage';
import { appLogger } from '@/device/log';
import { askAhead } from './aheadLink';
import { createClient } from './createClient';
import { BAN_MESSAGE, MISSING_TOKEN_MESSAGE } from './failures';
import { clearAuth, readToken, startSession } from './session';
import { SessionEnded } from './sessionLink';

const { control } = standIn;
const rename = { mutation: UPDATE_PROFILE, variables: { profile: { firstName: 'Renamed' } } };
const refuseWith = (status: number, message: string) =>
  control.failWithStatus('me', status, undefined, JSON.stringify({ errors: [{ message }] }));
const signedIn = () => useAuthStore.getState().authenticated;

afterEach(() => jest.restoreAllMocks());

test("sends each operation to its document's service, with the token of that moment", async () => {
  const client = createClient();
  await expect(client.query({ query: ME })).rejects.toThrow(MISSING_TOKEN_MESSAGE);
  await wait(0);
  await signIn();
  await client.query({ query: DEVICES });
  await expect(client.query({ query: ME, context: { service: 'api-store' } })).rejects.toThrow();

  const bearer = `Bearer ${await readToken()}`;
  expect(control.requests.map(({ service, authorization }) => [service, authorization])).toEqual([
    ['api', ''],
    ['api-auth', bearer],
    ['api-store', bearer],
  ]);
});

test('re-sends after a lost answer, but never what would happen twice', async () => {
  const client = createClient();
  await signIn();
  control.loseAnswer('updateProfile', 1);
  control.loseAnswer('resetPassword', 1);

  const reset = client.mutate({ mutation: RESET_PASSWORD, variables: { email: 'maya@talvoren.example' } });
  await expect(reset).rejects.toThrow('Please check your internet connection');
  await Promise.all([client.mutate(rename), passUntilSent('updateProfile', 2)]);

  expect(sent('resetPassword')).toHaveLength(1);
  expect(sent('updateProfile')).toHaveLength(2);
});

test("a failure's line in the log names its operation", async () => {
  await signIn();
  control.fail('me', 'Not today.', 1);
  await expect(createClient().query({ query: ME })).rejects.toThrow('Not today.');
  expect(appLogger.error).toHaveBeenCalledWith(expect.stringMatching(/Not today\..*Operation: me$/));
});

test('a request without an answer is given up after 30 seconds, and told as a lost connection', async () => {
  await signIn();
  control.lag('me', 600_000);
  const outcome = createClient().query({ query: ME }).catch(showError);
  await waitFor(() => expect(sent('me')).toHaveLength(1));
  await pass(25_000);
  expect(useCurrentToast.getState()).toBeNull();

  await pass(7000);
  await outcome;
  expect(useCurrentToast.getState()?.text).toBe('Please check your internet connection');
  expect(sent('me')).toHaveLength(1);
});

test('the AI service has no time limit', async () => {
  await signIn();
  control.lag('analyzeProfileImage', 600_000, 1);
  const answer = createClient().query({ query: ANALYZE_PROFILE_IMAGE, variables: { mode: Ai_Mode.Flirty } });
  await waitFor(() => expect(sent('analyzeProfileImage')).toHaveLength(1));
  await pass(120_000);
  control.clearFaults();

  await answer;
  expect(sent('analyzeProfileImage')).toHaveLength(1);
});

test("a caller's report of a ban under an error status leaves the alarm standing", async () => {
  await signIn();
  refuseWith(403, BAN_MESSAGE);
  await createClient().query({ query: ME }).catch(showError);
  expect(useCurrentToast.getState()).toMatchObject({ text: BAN_MESSAGE, look: 'alarm' });
});

test.each([
  {
    answer: 'a missing token with HTTP 400',
    fault: () => refuseWith(400, MISSING_TOKEN_MESSAGE),
    tries: 1,
    stays: false,
  },
  {
    answer: 'the ban with HTTP 403',
    fault: () => refuseWith(403, BAN_MESSAGE),
    tries: 1,
    stays: false,
    toast: BAN_MESSAGE,
  },
  {
    answer: 'a missing token',
    fault: () => control.fail('me', MISSING_TOKEN_MESSAGE),
    tries: 1,
    stays: false,
  },
  { answer: 'the ban', fault: () => control.ban('maya'), tries: 1, stays: false, toast: BAN_MESSAGE },
  { answer: 'HTTP 401', fault: () => control.endSessions('maya'), tries: 3, stays: false },
  { answer: 'HTTP 403', fault: () => control.failWithStatus('me', 403), tries: 3, stays: true },
  {
    answer: 'almost the ban',
    fault: () => control.fail('me', BAN_MESSAGE.toLowerCase()),
    tries: 1,
    stays: true,
  },
])('after $answer the member stays signed in: $stays', async ({ fault, tries, stays, toast }) => {
  await signIn();
  fault();
  const outcome = expect(createClient().query({ query: ME })).rejects.not.toBeInstanceOf(SessionEnded);
  await passUntilSent('me', tries);
  await outcome;
  await wait(0);

  expect(sent('me')).toHaveLength(tries);
  expect(signedIn()).toBe(stays);
  expect((await readToken()) !== null).toBe(stays);
  expect(useCurrentToast.getState()?.text).toBe(toast);
});

test("the sign-out empties the cache, keeps the device's choices, and gets past a failing step", async () => {
  const client = createClient();
  await signIn();
  useAuthStore.getState().setTheme('pink');
  await client.query({ query: ME });
  jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('locked'));

  await clearAuth(client);
  await wait(0);

  expect(client.extract()).toEqual({});
  expect(await secureStorage.getItem('auth_token')).toBeNull();
  const { state } = JSON.parse(localStorage.getItem('auth-storage') ?? '');
  expect(state).toMatchObject({ theme: 'pink', authenticated: false });
});

test("nothing of the last member reaches the next one's cache, or is re-sent in their name", async () => {
  const client = createClient();
  await signIn('maya');
  control.lag('meProfile', 60_000, 1);
  control.lag('updateProfile', 60_000, 1);
  const late = [client.query({ query: ME_PROFILE }), client.mutate(rename)];
  await waitFor(() => expect(sent('updateProfile')).toHaveLength(1));
  control.failWithStatus('updateProfile', 503, 1);
  const outcomes = Promise.allSettled([...late, client.mutate(rename)]);
  await waitFor(() => expect(sent('updateProfile')).toHaveLength(2));

  await clearAuth(client);
  await startSession(client, control.signIn('jonas'));
  control.clearFaults();
  await pass(1500);
  await answersDrawn();

  expect((await outcomes).map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);
  expect(sent('updateProfile')).toHaveLength(2);
  expect(client.extract()).toEqual({});
});

test('an answer that was asked for ahead is handed out once, soon, and to the same member', async () => {
  const client = createClient();
  const variables = { feedType: 'PUBLIC', page: 1, limit: 5 } as const;
  const ask = () => client.query({ query: PAGED_REELS, variables, fetchPolicy: 'no-cache' });
  async function requestsAfter(event?: () => unknown) {
    const before = sent('pagedReels').length;
    askAhead(client, PAGED_REELS, { feedType: 'PUBLIC' }, { limit: 5 });
    await waitFor(() => expect(sent('pagedReels')).toHaveLength(before + 1));
    await answersDrawn();
    await event?.();
    expect((await ask()).data?.pagedReels.nodes).toHaveLength(5);
    return sent('pagedReels').length - before;
  }
  await signIn();

  expect(await requestsAfter()).toBe(1);
  expect(await requestsAfter(ask)).toBe(2);
  expect(await requestsAfter(() => pass(31_000))).toBe(2);
  expect(await requestsAfter(() => startSession(client, control.signIn('jonas')))).toBe(2);
});
