/*
 * Plays the sign-in with Google, from the choice of an account to the access token. The consent
 * page posts the choice back to its own address, and the member is then redirected with a token, a
 * code or an error. A code is traded for a token in a second request. Tickets in the world carry
 * the chosen email from one step to the next.
 */
import { createHash } from 'node:crypto';
import { type Call, HttpError, json, readForm, type Reply, type Route } from '../http/route';
import { escapeHtml, page } from '../pages/page';
import { googleAccounts } from '../world/account/accounts';
import { issueTicket, spendTicket } from '../world/account/tickets';

const APP_REDIRECT = `${process.env.ANDROID_PACKAGE_NAME || 'com.talvoren.app'}:/oauthredirect`;

const choices = [
  { title: 'Known account', hint: 'Signs Maya in.', email: googleAccounts.known },
  { title: 'Unknown account', hint: 'Starts a sign-up.', email: googleAccounts.unknown },
  { title: 'Failing account', hint: 'Is refused.', email: googleAccounts.failing },
];

/** Whoever could name any address here would be handed the member's token. */
function redirectOf({ origin, searchParams }: URL) {
  const target = searchParams.get('redirect_uri');
  if (target === APP_REDIRECT || target === `${origin}/oauthredirect.html`) return target;
  throw new HttpError(400, 'This redirect address is not registered.');
}

function consentPage({ url }: Call) {
  // Called for its refusal alone, so that a wrong redirect address fails before any account is
  // offered.
  redirectOf(url);
  const buttons = choices.map(
    ({ title, hint, email }) =>
      `<button name="account" value="${email}"><b>${title}</b><br>${email}<br><small>${hint}</small></button>`,
  );
  // The form's action repeats the query, because `consent` reads the redirect address, state and
  // challenge from it again.
  return page(
    url,
    'Choose an account',
    `<p><small>The stand-in server plays Google. Close this window to abort.</small></p>
<form method="post" action="${escapeHtml(url.search)}">${buttons.join('')}</form>`,
  );
}

/** A browser gets its token at once; the app gets a code, to be traded with the proof of its challenge. */
async function consent({ url, request, world }: Call): Promise<Reply> {
  const target = redirectOf(url);
  const asked = (name: string) => url.searchParams.get(name) ?? '';
  const byCode = asked('response_type') === 'code';
  const email = (await readForm(request)).get('account');

  const answer = new URLSearchParams({ state: asked('state') });
  // The failing account is refused here, as is a form that names no account.
  if (email !== googleAccounts.known && email !== googleAccounts.unknown) {
    answer.set('error', 'access_denied');
    answer.set('error_description', 'This account is not allowed to sign in.');
  } else if (byCode) {
    // `tradeCode` splits this at the space, so neither part may contain one.
    answer.set('code', issueTicket(world, 'googleCode', `${email} ${asked('code_challenge')}`));
  } else {
    answer.set('access_token', issueTicket(world, 'googleToken', email));
  }
  // The 303 makes the browser go on with a GET. A token travels after `#`, which browsers don't
  // send to a server; a code travels in the query.
  return { status: 303, headers: { location: `${target}${byCode ? '?' : '#'}${answer}` } };
}

async function tradeCode({ request, world }: Call) {
  const form = await readForm(request);
  // An unknown or missing code leaves both parts undefined, which ends in `invalid_grant`.
  const [email, challenge] = spendTicket(world, 'googleCode', form.get('code'))?.split(' ') ?? [];
  // The challenge must be the SHA-256 of the verifier in base64url. A digest is never empty, so a
  // code asked for without a challenge can't be traded.
  const proof = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url');
  if (!email || proof !== challenge) return json({ error: 'invalid_grant' }, 400);
  return json({ access_token: issueTicket(world, 'googleToken', email), token_type: 'Bearer' });
}

export const googleRoutes: Route[] = [
  { method: 'GET', path: '/google/consent', answer: consentPage },
  { method: 'POST', path: '/google/consent', answer: consent },
  { method: 'POST', path: '/google/token', answer: tradeCode },
];
