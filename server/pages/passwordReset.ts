/*
 * Lets a member choose a new password through a mailed link. The link's path carries a ticket that
 * stands for the member's id: GET reads it and shows the form, POST spends it and saves the
 * password. The form names no address of its own, so the browser posts to the page's own address
 * and the ticket comes along.
 */
import { validatePassword } from '../../src/model/credentials';
import { type Call, readForm, type Route } from '../http/route';
import { hashPassword } from '../world/account/passwords';
import { endSessions } from '../world/account/sessions';
import { issueTicket, readTicket, spendTicket } from '../world/account/tickets';
import { memberOf } from '../world/members';
import { send } from '../world/notifications/outbox';
import type { World } from '../world/world';
import { page } from './page';

const RULE = 'At least 10 characters, 1 digit and 1 uppercase character.';

export function sendPasswordResetMail(world: World, origin: string, memberId: string, to: string) {
  const link = `${origin}/reset-password/${issueTicket(world, 'passwordReset', memberId)}`;
  const text = 'Open this link within an hour to choose a new password.';
  send(world, { kind: 'mail', to, subject: 'Reset your password', text, link });
}

const form = (url: URL, note: string, status?: number) =>
  page(
    url,
    'Choose a new password',
    `<form method="post">
<p>${note}</p>
<input name="password" type="password" autocomplete="new-password" aria-label="New password" required>
<button>Save password</button>
</form>`,
    status,
  );

const expired = (url: URL) => page(url, 'This link has expired', '<p>Ask for a new one in the app.</p>', 410);

/** A new password ends every session, and proves the address that the link was sent to. */
async function savePassword({ url, request, world, param }: Call) {
  const password = (await readForm(request)).get('password') ?? '';
  // This check comes before the ticket is spent, so after a weak password the same link still
  // works for another try.
  if (validatePassword(password).length > 0)
    return form(url, `<b>This password is too weak.</b> ${RULE}`, 400);
  // The ticket is checked again here, because it may have been used or run out since the form was
  // shown.
  const memberId = spendTicket(world, 'passwordReset', param('secret'));
  if (!memberId) return expired(url);

  const member = memberOf(world, memberId);
  Object.assign(member, { password: hashPassword(password), emailVerified: true });
  endSessions(world, member);
  return page(url, 'Your password has been changed', '<p>You can sign in with it now.</p>');
}

export const passwordResetRoutes: Route[] = [
  {
    method: 'GET',
    path: '/reset-password/:secret',
    // Reading leaves the ticket unspent, so opening or reloading the page does not use up the
    // link.
    answer: ({ url, world, param }) =>
      readTicket(world, 'passwordReset', param('secret')) ? form(url, RULE) : expired(url),
  },
  { method: 'POST', path: '/reset-password/:secret', answer: savePassword },
];
