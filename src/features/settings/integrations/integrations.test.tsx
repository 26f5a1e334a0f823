import { issueTicket } from '@server/world/account/tickets';
import { memberNamed } from '@server/world/members';
import { answersDrawn, member, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';

const opened = jest.spyOn(window, 'open');

beforeEach(() => {
  opened.mockReset().mockImplementation(() => ({ closed: false, close: jest.fn() }) as unknown as Window);
});

async function openScreen() {
  await signIn();
  renderApp();
  await screen.findByText('Log Out');
  navigate('IntegrationsScreen');
}

/** The window that was opened last, and a way to answer as its redirect page would. */
async function providersWindow() {
  await screen.findByText('Sign in and grant access in the window that has opened.');
  await waitFor(() => expect(opened).toHaveBeenCalled());
  const address = new URL(String(opened.mock.lastCall?.[0]));
  const source = opened.mock.results.at(-1)?.value;
  const asked = Object.fromEntries(address.searchParams);
  function redirect(answer: Record<string, string>, sender = {}) {
    const data = `${asked.redirect_uri}?${new URLSearchParams({ state: asked.state ?? '', ...answer })}`;
    window.dispatchEvent(
      Object.assign(new Event('message'), { data, source, origin: standIn.url, ...sender }),
    );
  }
  return { source, redirect };
}

async function linkSpotify(account: 'full' | 'empty') {
  await openScreen();
  await press('Connect Spotify');
  const { redirect } = await providersWindow();
  redirect({ code: 'foreign' }, { origin: 'https://elsewhere.example' });
  redirect({ code: 'framed' }, { source: {} });
  redirect({ code: issueTicket(standIn.world, 'spotifyCode', account) });
  await screen.findByText('Spotify connected!');
  await press('Spotify connected');
}

test('a linked Spotify account shows its music', async () => {
  await linkSpotify('full');
  expect(sent('connectSpotify')).toHaveLength(1);
  await press('View Spotify data');
  expect(await screen.findByText('Recently listened to')).toBeVisible();
  expect(screen.getByText('Odile Marsh')).toBeVisible();
  expect(screen.getByText('Thin Air Waltz')).toBeVisible();
});

test('an empty Spotify account says what it lacks', async () => {
  await linkSpotify('empty');
  await press('View Spotify data');
  for (const what of ['recent played track', 'top artists', 'top tracks']) {
    expect(await screen.findByText(`No ${what} found.`)).toBeVisible();
  }
});

test('a refused disconnect is told and keeps the link; the next one ends it', async () => {
  standIn.control.fail('disconnectSpotify', 'Not now.', 1);
  await linkSpotify('full');
  await press('Disconnect Spotify');
  await press('Confirm');
  await screen.findByText('Something went wrong...');

  await press('Spotify connected');
  await press('Disconnect Spotify');
  await press('Confirm');
  await screen.findByText('Connect Spotify');
  expect(memberNamed(standIn.world, 'maya').integrations.spotify).toBeUndefined();
});

test.each([
  ['a refusal', { error: 'access_denied' }, 0],
  ["another opening's state", { code: 'any', state: 'earlier' }, 0],
  ['a code that the server refuses', { code: 'spent' }, 1],
])('%s closes the dialog with a failure', async (_what, answer, sendings) => {
  await openScreen();
  await press('Connect TikTok');
  (await providersWindow()).redirect(answer);
  await screen.findByText('Something went wrong with Tiktok authorization.');
  await waitFor(() => expect(screen.queryByText('Open the window again')).toBeNull());
  expect(sent('connectTiktok')).toHaveLength(sendings);
});

test('a blocked window can be opened again, and goes with its dialog', async () => {
  opened.mockReturnValueOnce(null);
  await openScreen();
  await press('Connect TikTok');
  await screen.findByText('The sign-in window was blocked or closed.');
  await press('Open the window again');
  const { source, redirect } = await providersWindow();

  await member.keyboard('{Escape}');
  redirect({ code: issueTicket(standIn.world, 'tiktokCode', 'full') });
  await waitFor(() => expect(source.close).toHaveBeenCalled());
  await answersDrawn();
  expect(sent('connectTiktok')).toEqual([]);
});

test('a failed load offers no links, but another try', async () => {
  standIn.control.fail('meIntegrations', 'Not now.', 1);
  await openScreen();
  await press('Retry');
  expect(await screen.findByText('Google connected')).toBeVisible();
});
