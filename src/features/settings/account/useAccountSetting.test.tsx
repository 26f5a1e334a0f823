import { member, passUntilSent, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { useMeSettings } from '@/core/members/useMeSettings';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { notificationSwitch } from './accountSettings';
import { useAccountSetting } from './useAccountSetting';

function Setting({ label, channel }: { label: string; channel: 'push' | 'email' }) {
  const [on, flip] = useAccountSetting(notificationSwitch('matches', channel));
  return <SwitchRow label={label} value={on} onChange={flip} />;
}

function Switches() {
  if (!useMeSettings().data) return null;
  return (
    <>
      <Setting label="here" channel="email" />
      <Setting label="elsewhere" channel="email" />
      <Setting label="neighbour" channel="push" />
    </>
  );
}

const positions = () => screen.getAllByRole<HTMLInputElement>('switch').map(({ checked }) => checked);
const flip = async (name: string) => member.click(await screen.findByRole('switch', { name }));

beforeEach(async () => {
  await signIn();
  renderView(<Switches />);
});

test('a confirmed flip reaches every view of that one leaf, without a new load', async () => {
  await flip('here');
  await waitFor(() => expect(positions()).toEqual([true, true, true]));
  await flip('elsewhere');
  await waitFor(() => expect(positions()).toEqual([false, false, true]));
  expect(sent('meSettings')).toHaveLength(1);
  expect(sent('updateSettings')[0]?.variables).toEqual({
    settings: { notifications: { matches: { email: true } } },
  });
});

test('a refused flip is told, and stays on its own switch only', async () => {
  standIn.control.fail('updateSettings', 'Not now.');
  await flip('here');
  await screen.findByText('Not now.');
  expect(positions()).toEqual([true, false, true]);
});

test('a flip back within the second holds, also when the answer to the first got lost, and keeps no other waiting', async () => {
  standIn.control.loseAnswer('updateSettings', 1);
  await flip('here');
  await flip('here');
  await flip('neighbour');
  await passUntilSent('updateSettings', 4);
  const flips = [{ email: true }, { push: false }, { email: true }, { email: false }];
  expect(sent('updateSettings').map(({ variables }) => variables)).toEqual(
    flips.map((matches) => ({ settings: { notifications: { matches } } })),
  );
});
