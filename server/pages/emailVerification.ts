/*
 * Mails a new address a link and marks the address as verified when the link is opened. The ticket
 * in the link holds the member's id together with the address, so that `verify` can compare that
 * address with the one the member has at that moment.
 */
import type { Call, Route } from '../http/route';
import { issueTicket, readTicket } from '../world/account/tickets';
import { withId } from '../world/lists';
import { send } from '../world/notifications/outbox';
import type { World } from '../world/world';
import { page } from './page';

const PATH = '/verify-email';

export function sendVerificationMail(world: World, origin: string, memberId: string, email: string) {
  const token = issueTicket(world, 'emailVerification', `${memberId} ${email}`);
  send(world, {
    kind: 'mail',
    to: email,
    subject: 'Verify your email address',
    text: 'Welcome to Talvoren! Open this link to verify your address, then sign in.',
    link: `${origin}${PATH}?token=${token}`,
  });
}

function verify({ world, url }: Call) {
  // The ticket's text is `id email`, split at the space. Without a readable ticket the list is
  // empty and `email` stays undefined, which matches no member's address.
  const [id = '', email] =
    readTicket(world, 'emailVerification', url.searchParams.get('token'))?.split(' ') ?? [];
  const member = withId(world.members, id);
  // A link proves only the address that it was sent to.
  if (!member || member.email !== email) {
    return page(
      url,
      'This link is not valid',
      '<p>It is too old, or the address has changed since.</p>',
      400,
    );
  }
  member.emailVerified = true;
  return page(url, 'Your address is verified', '<p>You can now sign in to Talvoren.</p>');
}

export const emailVerificationRoutes: Route[] = [{ method: 'GET', path: PATH, answer: verify }];
