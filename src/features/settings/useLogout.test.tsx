import { openedSessions } from '@server/world/account/sessions';
import { answersDrawn, member, pass, press, renderApp, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { RESET_PASSWORD } from '@/api/auth';
import { createClient } from '@/core/client/createClient';
import { readToken } from '@/core/client/session';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useCurrentToast } from '@/core/toasts';
import { storage } from '@/device/data/storage';
import { Button } from '@/ui/controls/Button';
import { useLogout } from './useLogout';

function Leave() {
  return <Button title="Leave" onPress={useLogout()} />;
}

async function answerWith(button: 'Confirm' | 'Cancel') {
  await member.click(screen.getByText('Leave'));
  await member.click(await screen.findByText(button));
  await waitFor(() => expect(screen.queryByText(button)).toBeNull());
}

const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? '{}').state;

async function expectSignedOut() {
  await waitFor(() =>
    expect(stored('onboarding-storage')).toMatchObject({
      onboardingStarted: false,
      finishedOnboarding: false,
    }),
  );
  expect(useAuthStore.getState().authenticated).toBe(false);
  expect(await readToken()).toBeNull();
}

beforeEach(async () => {
  await signIn();
  useOnboardingStore.getState().setOnboardingStarted(true);
  useOnboardingStore.getState().setFinishedOnboarding(true);
});
afterEach(() => jest.restoreAllMocks());

test("ends the session and forgets the member, but keeps the device's own settings", async () => {
  const device = { theme: 'purple', deviceToken: 'native', expoPushToken: 'relay' };
  useAuthStore.setState(device);
  const client = renderView(<Leave />);
  await answerWith('Confirm');

  await expectSignedOut();
  expect(sent('logout')).toMatchObject([
    { variables: { args: { appPlatform: 'android', deviceToken: 'native', expoPushToken: 'relay' } } },
  ]);
  expect(openedSessions(standIn.world)).toEqual([]);
  expect(client.extract()).toEqual({});
  expect(stored('auth-storage')).toMatchObject({ ...device, authenticated: false });
});

test('cancelling sends nothing', async () => {
  renderView(<Leave />);
  await answerWith('Cancel');
  await answersDrawn();
  expect(sent('logout')).toEqual([]);
  expect(useAuthStore.getState().authenticated).toBe(true);
});

test('signs out in silence when the server refuses and the storage fails', async () => {
  standIn.control.fail('logout', 'Out of order.');
  jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('The disk is broken.'));
  renderView(<Leave />);
  await answerWith('Confirm');

  await expectSignedOut();
  expect(useCurrentToast.getState()).toBeNull();
});

test('a silent server holds nobody up for long, and a second confirmation meanwhile sends nothing', async () => {
  standIn.control.lag('logout', 60_000);
  renderView(<Leave />);
  await answerWith('Confirm');
  await answerWith('Confirm');
  expect(useAuthStore.getState().authenticated).toBe(true);

  await pass(3000);
  await expectSignedOut();
  await answersDrawn();
  expect(sent('logout')).toHaveLength(1);
});

test.each([
  ['once the network is back', () => window.dispatchEvent(new Event('online'))],
  [
    'before the next sign-in',
    () => createClient().mutate({ mutation: RESET_PASSWORD, variables: { email: '' } }),
  ],
])('a sign-out that the server has missed reaches it %s', async (_, happen) => {
  standIn.control.failWithStatus('logout', 503);
  renderApp();
  await press('Log Out');
  await screen.findByText('Confirm');
  await pass(600);
  await press('Confirm');
  await expectSignedOut();
  expect(openedSessions(standIn.world)).toHaveLength(1);

  standIn.control.clearFaults();
  await happen();
  await waitFor(() => expect(openedSessions(standIn.world)).toEqual([]));
  const heard = sent('logout').length;
  await happen();
  await answersDrawn();
  expect(sent('logout')).toHaveLength(heard);
});
