import { openedSessions } from '@server/world/account/sessions';
import { member, pass, renderApp, sent, signIn, standIn } from '@test/bed';
import { browserWithNotifications } from '@test/notifications';
import { screen, waitFor } from '@testing-library/react';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { appLogger } from '@/device/log';

const WARNING = 'Enable push notifications';
const FAILED = 'Failed to enable push notifications. Please try again later.';
const tokens = { expoPushToken: 'relay', deviceToken: 'native' };

const session = () => openedSessions(standIn.world)[0] ?? {};
const seeNoWarning = () => waitFor(() => expect(screen.queryByText(WARNING)).toBeNull());

async function pressEnable() {
  await member.click(await screen.findByText(WARNING));
  await member.click(await screen.findByText('Enable notifications'));
}

/** Lets a check that would set itself off again show it. */
async function expectRest() {
  await pass(1000);
  await member.click(screen.getByRole('button', { name: 'Settings' }));
  await screen.findByText('User Interface');
  expect(sent('updatePushTokens').length).toBeLessThanOrEqual(3);
}

beforeEach(() => signIn());

test('with the permission, the menu sends the tokens by itself and asks the server nothing more', async () => {
  const browser = browserWithNotifications('granted');
  renderApp();
  await waitFor(() => expect(session()).toMatchObject({ expoPushToken: expect.any(String) }));
  await seeNoWarning();

  expect(browser.requestPermission).not.toHaveBeenCalled();
  await expectRest();
  expect(sent('mePush')).toHaveLength(1);
});

test('tokens that the server refuses stay on the device, and so does the warning', async () => {
  browserWithNotifications('granted');
  standIn.control.fail('updatePushTokens', 'Not now.');
  renderApp();
  await pressEnable();
  await screen.findByText(FAILED);
  expect(useAuthStore.getState().deviceToken).toEqual(expect.any(String));
  expect(screen.getByText(WARNING)).toBeInTheDocument();
  expect(sent('updatePushTokens').length).toBeLessThanOrEqual(4);
});

test('a withdrawn permission clears both sides', async () => {
  browserWithNotifications('denied');
  useAuthStore.setState(tokens);
  Object.assign(session(), tokens);
  renderApp();
  const cleared = { expoPushToken: null, deviceToken: null };
  await waitFor(() => expect(session()).toMatchObject(cleared));
  await screen.findByText(WARNING);
  expect(useAuthStore.getState()).toMatchObject(cleared);
});

test('a server that keeps the tokens is logged, not asked without end', async () => {
  Object.assign(session(), tokens);
  standIn.control.fail('updatePushTokens', 'Not now.');
  renderApp();
  await waitFor(() =>
    expect(appLogger.error).toHaveBeenCalledWith('The server did not remove the push tokens'),
  );
  await expectRest();
  expect(sent('updatePushTokens')).toHaveLength(1);
});

test('"Enable notifications" fails while they are refused, and closes once the prompt is accepted', async () => {
  const browser = browserWithNotifications('default');
  renderApp();
  await pressEnable();
  await screen.findByText(FAILED);
  expect(sent('updatePushTokens')).toEqual([]);

  browser.requestPermission.mockImplementation(async () => (browser.permission = 'granted'));
  await member.click(screen.getByText('Enable notifications'));
  await screen.findByText('Push notifications enabled!');
  await waitFor(() => expect(screen.queryByText('Turn on notifications')).toBeNull());
  await seeNoWarning();
});

test('a browser without notifications is warned, until the alert is switched off', async () => {
  renderApp();
  await pressEnable();
  await screen.findByText(FAILED);
  await member.click(screen.getByRole('switch', { name: 'Notifications alert' }));
  await seeNoWarning();
});

test('without an answer there is neither a warning nor a check', async () => {
  useAuthStore.setState(tokens);
  standIn.control.fail('mePush', 'Out of order.');
  renderApp();
  await screen.findByText(/^Maya/);
  await expectRest();
  expect(screen.queryByText(WARNING)).toBeNull();
  expect(useAuthStore.getState()).toMatchObject(tokens);
});
