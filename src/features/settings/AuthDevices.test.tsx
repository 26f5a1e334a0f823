import { openSession } from '@server/world/account/sessions';
import { memberNamed } from '@server/world/members';
import { press, renderView, signIn, standIn } from '@test/bed';
import { screen, waitFor, within } from '@testing-library/react';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { AuthDevices } from './AuthDevices';

async function cardOf(ip: string) {
  const card = (await screen.findAllByRole('group')).find(({ textContent }) => textContent.includes(ip));
  if (!card) throw new Error(`No card shows ${ip}.`);
  return within(card);
}

beforeEach(() => signIn());

test('the device in hand is marked, and cannot be signed out here', async () => {
  openSession(standIn.world, memberNamed(standIn.world, 'maya'), {
    loginType: 'email',
    ip: '10.1.1.1',
    deviceToken: 'mine',
  });
  useAuthStore.setState({ deviceToken: 'mine' });
  renderView(<AuthDevices />);
  const card = await cardOf('10.1.1.1');
  expect(card.getByLabelText('This device')).toBeVisible();
  expect(card.queryByRole('button')).toBeNull();
});

test('a sign-in without a token is not in the hand of a device without one, and has no button', async () => {
  renderView(<AuthDevices />);
  expect((await cardOf('192.0.2.115')).queryByRole('button')).toBeNull();
  expect(screen.queryByLabelText('This device')).toBeNull();
});

test('another device is signed out at once; a refusal is told and leaves its card', async () => {
  standIn.control.fail('removeAuthForDeviceToken', 'Not now.', 1);
  renderView(<AuthDevices />);
  const card = await cardOf('203.0.113.24');
  await press('Log Out', card);
  await screen.findByText('Not now.');
  await press('Log Out', card);
  await waitFor(() => expect(screen.queryByText(/203.0.113.24/)).toBeNull());
  expect(screen.getAllByRole('group')).toHaveLength(3);
});
