/*
 * Plays the consent pages of the services that a member can link. One table describes the
 * providers, and the same two handlers serve them all: a GET shows the buttons, and a POST
 * redirects with a code or an error. The code is a ticket of the provider's own kind and holds the
 * key of the chosen account. The page at the end of the redirect is served here as well.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Call, html, HttpError, readForm, type Reply, type Route } from '../http/route';
import { escapeHtml, page } from '../pages/page';
import { issueTicket } from '../world/account/tickets';

const REDIRECT_PATH = '/deep-link/oauth/redirect';
const REDIRECT_PAGE = join(__dirname, '../../public/oauthredirect.html');
// A build that names this server as its API_DOMAIN still redirects to the product's own domain.
const PRODUCT_ORIGIN = `https://${process.env.MAIN_DOMAIN || 'talvoren.example'}`;

/**
 * For providers with a single kind of account; the key is what the ticket will hold.
 */
const oneAccount = { full: 'Grant access' };

/** `accounts` are the buttons that grant; a code stands for the key of the one that was pressed. */
const providers = [
  {
    name: 'Spotify',
    path: '/spotify/authorize',
    redirectPath: REDIRECT_PATH,
    ticket: 'spotifyCode',
    accounts: { full: 'Grant access: an account with music', empty: 'Grant access: an empty account' },
  },
  {
    name: 'TikTok',
    path: '/tiktok/v2/auth/authorize',
    redirectPath: `${REDIRECT_PATH}/`,
    ticket: 'tiktokCode',
    accounts: oneAccount,
  },
  {
    name: 'Instagram',
    path: '/instagram/oauth/authorize',
    redirectPath: REDIRECT_PATH,
    ticket: 'instagramCode',
    accounts: oneAccount,
  },
] as const;

type Provider = (typeof providers)[number];

/** Whoever could name any address here would be handed the member's code. */
function redirectOf({ redirectPath }: Provider, { origin, searchParams }: URL) {
  const target = searchParams.get('redirect_uri');
  // The comparison is exact, down to the slash that ends TikTok's path: the same address without
  // it gets a 400.
  if (target === origin + redirectPath || target === PRODUCT_ORIGIN + redirectPath) return target;
  throw new HttpError(400, 'This redirect address is not registered.');
}

function consentPage(provider: Provider, { url }: Call) {
  // Refuses a wrong redirect address before the page offers anything to grant.
  redirectOf(provider, url);
  const scopes = url.searchParams.get('scope')?.replaceAll(',', ', ') ?? '';
  const grants = Object.entries(provider.accounts).map(
    ([account, title]) => `<button name="account" value="${account}"><b>${title}</b></button>`,
  );
  // The Refuse button has no name, so pressing it sends no `account`. The form's action repeats
  // the query, from which `consent` takes the redirect address and the state.
  return page(
    url,
    `Link ${provider.name}`,
    `<p><small>The stand-in server plays ${provider.name}.</small></p>
<p>Talvoren asks for: ${escapeHtml(scopes)}</p>
<form method="post" action="${escapeHtml(url.search)}">${grants.join('')}<button>Refuse</button></form>`,
  );
}

async function consent(provider: Provider, { url, request, world }: Call): Promise<Reply> {
  const target = redirectOf(provider, url);
  // Refusing leaves this empty, which is no key of `accounts` and so leads to `access_denied`.
  const account = (await readForm(request)).get('account') ?? '';
  const answer = new URLSearchParams({ state: url.searchParams.get('state') ?? '' });
  // `Object.hasOwn` leaves out inherited names: `toString` would pass a test with `in`, but is no
  // account.
  if (Object.hasOwn(provider.accounts, account))
    answer.set('code', issueTicket(world, provider.ticket, account));
  else answer.set('error', 'access_denied');
  // The state goes back as it came, so that the app can match the answer to its request.
  return { status: 303, headers: { location: `${target}?${answer}` } };
}

/**
 * Each provider gives two routes, with its table entry bound to the shared handlers.
 */
export const linkConsentRoutes: Route[] = [
  ...providers.flatMap((provider): Route[] => [
    { method: 'GET', path: provider.path, answer: (call) => consentPage(provider, call) },
    { method: 'POST', path: provider.path, answer: (call) => consent(provider, call) },
  ]),
  { method: 'GET', path: REDIRECT_PATH, answer: async () => html(await readFile(REDIRECT_PAGE, 'utf8')) },
];
