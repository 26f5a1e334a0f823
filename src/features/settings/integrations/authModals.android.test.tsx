import { issueTicket } from '@server/world/account/tickets';
import { openMenu, renderApp, signIn, standIn } from '@test/android/bed';
import { screen, waitFor } from '@testing-library/react-native';
import { createClient } from '@/core/client/createClient';
import { startSession } from '@/core/client/session';
import { closeModal, isModalOpen, openModal } from '@/core/navigation/dialogs';

async function openPage(dialog: 'TiktokAuthModal' | 'InstagramAuthModal', title: string) {
  await signIn();
  renderApp();
  await openMenu();
  openModal(dialog);
  const { source, onShouldStartLoadWithRequest, onNavigationStateChange } = (
    await screen.findByLabelText(title)
  ).props;
  const address: string = source.uri;
  return {
    address,
    asked: Object.fromEntries(new URL(address).searchParams),
    mayLoad: (url: string): boolean => onShouldStartLoadWithRequest({ url }),
    report: (url: string) => onNavigationStateChange({ url }),
  };
}

test('the web view stops at the redirect, and its code is sent once however often it is reported', async () => {
  const { address, asked, mayLoad, report } = await openPage('TiktokAuthModal', 'Connect TikTok');
  const redirectUri = `${standIn.url}/deep-link/oauth/redirect/`;
  expect(address).toContain(
    `/v2/auth/authorize/?client_key=stand-in&redirect_uri=${redirectUri}&scope=user.info.basic,`,
  );
  expect([mayLoad(address), mayLoad('intent://elsewhere')]).toEqual([true, false]);

  expect(mayLoad(redirectUri)).toBe(false);
  await screen.findByText('Something went wrong with Tiktok authorization.');
  expect(isModalOpen('TiktokAuthModal')).toBe(true);

  const granted = `${redirectUri}?code=${issueTicket(standIn.world, 'tiktokCode', 'full')}&state=${asked.state}`;
  expect(mayLoad(granted)).toBe(false);
  report(granted);
  report(granted);
  await screen.findByText('Tiktok connected!');
  await waitFor(() => expect(screen.queryByLabelText('Connect TikTok')).toBeNull());
  expect(standIn.control.requests.filter(({ field }) => field === 'connectTiktok')).toHaveLength(1);
});

test("Instagram's dialog acts on no redirect", async () => {
  const { asked, mayLoad } = await openPage('InstagramAuthModal', 'Connect Instagram');
  expect(mayLoad(`${asked.redirect_uri}?code=any&state=1`)).toBe(true);
  expect(isModalOpen('InstagramAuthModal')).toBe(true);
});

test("a member's pages remember them, but nobody who was signed in before", async () => {
  await openPage('InstagramAuthModal', 'Connect Instagram');
  const isForgetful = async () => {
    openModal('TiktokAuthModal');
    const { incognito } = (await screen.findByLabelText('Connect TikTok')).props;
    closeModal('TiktokAuthModal');
    await waitFor(() => expect(screen.queryByLabelText('Connect TikTok')).toBeNull());
    return incognito;
  };
  expect(screen.getByLabelText('Connect Instagram').props.incognito).toBe(true);
  expect(await isForgetful()).toBe(false);
  await startSession(createClient(), standIn.control.signIn('jonas'));
  expect(await isForgetful()).toBe(true);
  expect(await isForgetful()).toBe(false);
});
