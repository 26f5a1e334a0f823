import { memberNamed } from '@server/world/members';
import { member, pass, renderApp, sent, signIn, standIn } from '@test/bed';
import { pullDown } from '@test/pull';
import { screen, waitFor } from '@testing-library/react';
import { goBack, navigate } from '@/core/navigation/routes';
import { schedule } from '@/device/notifications/schedule';
import { DAY, MINUTE } from '@/model/dates';

const { control } = standIn;
const maya = () => memberNamed(standIn.world, 'maya');
const pressWheel = () => member.click(screen.getByLabelText('Spin the wheel'));
const USED = /already used your Free Spin/;

async function openWheel(status: string | RegExp = 'You have 1 free spin available today') {
  await signIn();
  renderApp();
  await member.click(await screen.findByText('Free'));
  await screen.findByText('2500 Jackpot!');
  navigate('WheelSpinScreen');
  const shown = await screen.findByText(status);
  await pass(1000);
  await waitFor(() => expect(screen.getByLabelText('Spin the wheel')).toBeEnabled());
  return shown;
}

test('a spin is sent once, and its prize is told when the wheel has stopped', async () => {
  control.setNextSpin('maya', 'Credits15');
  await openWheel();
  control.lag('me', 60_000);
  await pressWheel();
  await waitFor(() => expect(maya().freeSpinDate).toBeDefined());
  await pressWheel();
  control.clearFaults();
  const reminded = jest.spyOn(schedule, 'add');
  await screen.findByText(USED);
  expect(screen.queryByText('You won 15 credits!')).toBeNull();

  await pass(2200);
  await screen.findByText('You won 15 credits!');
  await screen.findByText('2515 Credits');
  expect(sent('freeSpin')).toHaveLength(1);
  expect(reminded).toHaveBeenCalledWith(expect.anything(), { everySeconds: 86_400 });
});

test('a jackpot covers the sheet, and the hub shows the new balance and the reset jackpot', async () => {
  control.setNextSpin('maya', 'jackpot');
  await openWheel();
  await pressWheel();
  await screen.findByText(USED);
  await pass(2200);
  await screen.findByText('2500 Credits!');
  goBack();
  await screen.findByText('500 Jackpot!');
  screen.getByText(`You have: ${maya().account.credits}`);
});

test.each([
  ['HotLike', 'You won 1 Hot Like!'],
  ['jackpot', 'You won the jackpot! 2500 Credits!'],
] as const)('a member who leaves while it turns is still told of %s', async (answer, toast) => {
  control.setNextSpin('maya', answer);
  await openWheel();
  await pressWheel();
  await screen.findByText(USED);
  goBack();
  await waitFor(() => expect(screen.queryByText(USED)).toBeNull());
  await pass(2200);
  await screen.findByText(toast);
});

test('an answer without a reward is told, and after a lost one the wheel closes', async () => {
  control.setNextSpin('maya', 'no reward');
  await openWheel();
  await pressWheel();
  await screen.findByText('No reward available yet.');

  control.loseAnswer('freeSpin', 1);
  await waitFor(async () => {
    await pressWheel();
    expect(sent('freeSpin')).toHaveLength(2);
  });
  await screen.findByText(USED);
});

test('a used spin counts down, and a pull after the day opens the wheel', async () => {
  maya().freeSpinDate = standIn.world.clock.ago(DAY - MINUTE);
  const used = await openWheel(USED);
  expect(screen.getByRole('timer')).toHaveTextContent(/^0[01]:\d\d$/);
  await pressWheel();
  await pass(MINUTE);
  pullDown(used);
  await screen.findByText('You have 1 free spin available today');
  expect(sent('freeSpin')).toEqual([]);
});

test('without a photo there is neither a spin nor a jackpot', async () => {
  maya().profilePhotoUploadId = undefined;
  await openWheel('Add a photo');
  await pressWheel();
  expect([screen.queryByText('Jackpot'), sent('freeSpin')]).toEqual([null, []]);
});
