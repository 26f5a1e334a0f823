/*
 * Plays a captcha: it serves the widget script, hands out a token for each check and spends that
 * token at sign-in. A token's ticket holds the version it was issued for, and `world.captcha`
 * decides how the checks turn out.
 */
import { Refusal } from '../graphql/context';
import { fileIn } from '../http/files';
import { notFound, type Route, text } from '../http/route';
import { issueTicket, spendTicket } from '../world/account/tickets';
import type { World } from '../world/world';

type Answer = { captcha?: string | null; captchaVersion?: string | null };

/** Spends the captcha token of a sign-in, or refuses it. The first message makes the app show the visible check. */
export function checkCaptcha(world: World, { captcha, captchaVersion }: Answer) {
  const solved = spendTicket(world, 'captcha', captcha);
  // A token from the invisible check can't be passed off as one from the visible check. Without
  // the test for undefined, a missing token and a missing version would count as equal.
  const genuine = solved !== undefined && solved === captchaVersion;
  if (captchaVersion !== 'v2') {
    if (genuine && world.captcha === 'passes') return;
    throw new Refusal('Could not automatically verify you are a human...');
  }
  if (!genuine || world.captcha === 'both fail')
    throw new Refusal('The captcha was not solved. Please try again.');
}

export const captchaRoutes: Route[] = [
  {
    method: 'GET',
    path: '/captcha/api.js',
    answer: async ({ request }) => (await fileIn(__dirname, 'captchaWidget.js', request)) ?? notFound(),
  },
  {
    method: 'POST',
    path: '/captcha/token/:version',
    answer: ({ world, param }) =>
      world.captcha === 'unreachable'
        ? text('The captcha is out of order.', 503)
        : text(issueTicket(world, 'captcha', param('version'))),
  },
];
