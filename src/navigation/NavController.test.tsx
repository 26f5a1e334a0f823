import { member, press, renderApp, sent, signIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { openArea } from '@/core/navigation/areas';
import { goBack, goBackTo, navigate, navigationRef } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { type NavigationType, useUiStore } from '@/core/stores/useUiStore';
import * as links from '@/device/links/links';
import * as pausing from './pauseCurrentVideo';

afterEach(() => jest.restoreAllMocks());

const seeRoute = (name: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
const rootStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function openSignedIn(type: NavigationType, path = '/menu') {
  useUiStore.getState().setNavigationType(type);
  await signIn();
  renderApp(path);
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
}

/** Gives a way to open a link while the app runs, as a phone can. */
function phoneLinks() {
  const subscribe = jest.spyOn(links, 'onLinkOpened');
  return (url: string) => subscribe.mock.lastCall?.[0](url);
}

describe.each([
  ['tabs', 'Tabs'],
  ['drawer', 'Drawer'],
] as const)('with the %s', (type, areas) => {
  test('a jump into the menu area closes the screens above it, and goes back to the menu', async () => {
    await openSignedIn(type, '/promo/SUMMER');
    expect(rootStack()).toEqual([areas, 'PromoCodeScreen']);

    openArea('menu', 'UISettings');
    await screen.findByRole('heading', { name: 'User Interface' });
    expect(rootStack()).toEqual([areas]);
    expect(location.pathname).toBe('/menu');

    await press('Go back');
    await seeRoute('Menu');
  });
});

test('a screen of the menu area is returned to, not stacked a second time', async () => {
  await openSignedIn('drawer');
  navigate('Settings');
  await seeRoute('Settings');
  navigate('UISettings');
  await seeRoute('UISettings');

  goBackTo('Settings');
  await seeRoute('Settings');
  goBack();
  await seeRoute('Menu');
});

test('a link opens its screen while the app runs, and every opening and closing pauses the video', async () => {
  const openLink = phoneLinks();
  await openSignedIn('drawer');
  const pause = jest.spyOn(pausing, 'pauseCurrentVideo');

  openLink('https://talvoren.example/promo/SUMMER');
  expect(await screen.findByDisplayValue('SUMMER')).toBeVisible();
  expect(location.pathname).toBe('/promo/SUMMER');
  expect(pause).toHaveBeenCalledTimes(1);

  await press('Close');
  await waitFor(() => expect(location.pathname).toBe('/menu'));
  expect(pause).toHaveBeenCalledTimes(2);
});

test('a link opens nothing for somebody signed out, and is not kept for the sign-in', async () => {
  const openLink = phoneLinks();
  renderApp('/promo/SUMMER');
  await seeRoute('Login');
  openLink('talvoren://promo/WINTER');
  expect(rootStack()).toEqual(['Login']);
  expect(location.pathname).toBe('/');

  await signIn();
  await waitFor(() => expect(rootStack()).toEqual(['Drawer']));
});

test('neither an open screen nor the link of the start outlasts a sign-out', async () => {
  await openSignedIn('drawer', '/promo/SUMMER');
  navigate('WebScreen', {});
  await seeRoute('WebScreen');

  useAuthStore.getState().setAuthenticated(false);
  await waitFor(() => expect(rootStack()).toEqual(['Login']));
  await signIn();
  await waitFor(() => expect(rootStack()).toEqual(['Drawer']));
});

test('a press on the tab that is shown refreshes its area and returns to its first screen', async () => {
  await openSignedIn('tabs');
  await screen.findByText(/Maya Lindgren/);
  await press('Settings');
  await seeRoute('Settings');
  const asked = sent('me').length;

  await member.click(screen.getByRole('tab', { name: 'Menu', selected: true }));
  await seeRoute('Menu');
  await waitFor(() => expect(sent('me').length).toBeGreaterThan(asked));
});

test('the open drawer covers the area, and a press on an item closes it', async () => {
  await openSignedIn('drawer');
  const opener = await screen.findByLabelText('Open navigation');
  await member.click(opener);
  const item = await screen.findByText('Menu');
  const seeInReach = (only: HTMLElement) =>
    waitFor(() =>
      expect([opener, item].map((view) => !view.closest('[inert]'))).toEqual([
        only === opener,
        only === item,
      ]),
    );
  await seeInReach(item);
  await member.click(item);
  await seeInReach(opener);
});
