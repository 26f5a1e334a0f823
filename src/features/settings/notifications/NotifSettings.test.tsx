import { memberNamed } from '@server/world/members';
import { member, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { getNotification, startDailySpinReminder } from '@/core/reminders/scheduledNotifications';
import { NotifSettings } from './NotifSettings';

const reminder = () => getNotification('DailySpinReminder');

beforeEach(() => signIn());

test('each card writes its own channel of the one kind', async () => {
  renderView(<NotifSettings />);
  for (const control of await screen.findAllByLabelText('Comment replies')) await member.click(control);
  await waitFor(() =>
    expect(sent('updateSettings').map(({ variables }) => variables)).toEqual([
      { settings: { notifications: { replies: { push: false } } } },
      { settings: { notifications: { replies: { email: true } } } },
    ]),
  );
});

test("the wheel's reminder follows its switch from the opening on, whatever the server answers", async () => {
  memberNamed(standIn.world, 'maya').settings.notifications.dailySpinReminder = {
    push: false,
    email: false,
    sms: false,
  };
  standIn.control.fail('updateSettings', 'Not now.');
  await startDailySpinReminder();
  expect(await reminder()).toBeDefined();

  renderView(<NotifSettings />);
  const control = await screen.findByLabelText('Daily Free Spin Reminder');
  await waitFor(async () => expect(await reminder()).toBeUndefined());

  await member.click(control);
  await screen.findByText('Not now.');
  expect(await reminder()).toBeDefined();
  await member.click(control);
  expect(await reminder()).toBeUndefined();
});
