/*
 * Tests the linking of outside accounts. `consent` plays the member who submits the consent page,
 * and `answerTo` reads what the page sends back in its redirect, which is where the codes for the
 * connect mutations come from.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CONNECT_GOOGLE, CONNECT_SPOTIFY, CONNECT_TIKTOK, DISCONNECT_GOOGLE } from '../../../src/api/main/me';
import { serverForTests } from '../../testKit';
import { googleAccounts } from '../../world/account/accounts';

const server = serverForTests();

function consent(account: string, redirect_uri = `${server.url}/deep-link/oauth/redirect`) {
  const page = `${server.url}/spotify/authorize?${new URLSearchParams({ redirect_uri, state: 'abc' })}`;
  // The redirect is not followed, because the answer stands in its `location` header.
  return fetch(page, { method: 'POST', body: `account=${account}`, redirect: 'manual' });
}

async function answerTo(account: string) {
  const { headers } = await consent(account);
  return Object.fromEntries(new URL(headers.get('location') ?? '').searchParams);
}

test('a consent page refuses when asked to, and answers only to the registered address', async () => {
  // An empty choice stands for a refusal; `state` comes back unchanged with it.
  assert.deepEqual(await answerTo(''), { state: 'abc', error: 'access_denied' });
  assert.equal((await consent('full', 'https://elsewhere.example/deep-link/oauth/redirect')).status, 400);
});

test('a code works once, and only for its own provider', async () => {
  const maya = server.as('maya');
  const { code = '' } = await answerTo('full');
  await maya.ask(CONNECT_SPOTIFY, { code });
  await assert.rejects(maya.ask(CONNECT_SPOTIFY, { code }), /not valid/);
  // This code is fresh, so it is refused for coming from Spotify's page and not for having been
  // used.
  await assert.rejects(maya.ask(CONNECT_TIKTOK, { code: (await answerTo('full')).code ?? '' }), /not valid/);
});

test("a Google account is refused only while another member holds it, and changes nobody's address", async () => {
  const connect = (username: string) =>
    server
      .as(username)
      .ask(CONNECT_GOOGLE, { token: server.control.outsideToken('google', googleAccounts.known) });
  await connect('maya');
  await assert.rejects(connect('jonas'), /already in use/);

  await server.as('maya').ask(DISCONNECT_GOOGLE);
  await connect('jonas');
  const { email, integrations } = server.member('jonas');
  assert.deepEqual([email, integrations.google?.email], ['jonas@talvoren.example', googleAccounts.known]);
  // Maya's own address is the same as the Google account's, and it stays hers after Jonas has
  // linked that account.
  assert.equal(server.member('maya').email, googleAccounts.known);
});
