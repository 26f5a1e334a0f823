import { member, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import type { ReportType } from '@/api/enums';
import { navigate } from '@/core/navigation/routes';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const track = jest.spyOn(productAnalytics, 'track');

const FIELD = 'Type a message, describing the problem.';
const THANKS = 'Thanks for your report! We will investigate the issue.';
const send = () => member.click(screen.getByRole('button', { name: 'Send' }));

async function open(reportType: ReportType, text: string) {
  await signIn();
  renderApp('/promo/SUMMER');
  await screen.findByText('Submit promo code');
  navigate('ReportScreen', { reportType, contentId: 'reported' });
  await member.click(await screen.findByLabelText(FIELD));
  await member.paste(text);
}

test('a failed report keeps problem and text, and the second try puts one on the server', async () => {
  standIn.control.fail('sendReport', 'Not now.', 1);
  await open('USER', ' Asks for   money 💸');
  await member.click(screen.getByText('Harassment'));
  await member.click(await screen.findByText('Scam'));
  await waitFor(() => expect(screen.queryByText('Select problem')).toBeNull());
  await send();
  await screen.findByText('Not now.');
  expect(screen.getByLabelText(FIELD)).toHaveValue(' Asks for   money 💸');

  await send();
  await screen.findByText(THANKS);
  expect(standIn.world.reports).toMatchObject([
    { type: 'USER', problem: 'SCAM', message: 'Asks for money 💸', contentId: 'reported' },
  ]);
  expect(track).toHaveBeenCalledWith('send_report', { reportType: 'USER', reportProblem: 'SCAM' });
  await waitFor(() => expect(screen.queryByLabelText(FIELD)).toBeNull());
});

test('a text that is too short is not sent, and two quick presses send one report', async () => {
  await open('REEL', 'Rude');
  expect(screen.getByText('Send report')).toBeVisible();
  await send();
  await screen.findByText('Too short message. Minimum 10 characters required.');

  standIn.control.lag('sendReport', 60_000);
  await member.type(screen.getByLabelText(FIELD), ' gestures');
  await send();
  await send();
  await waitFor(() => expect(sent('sendReport')).not.toEqual([]));
  standIn.control.clearFaults();
  await screen.findByText(THANKS);
  expect(standIn.world.reports).toMatchObject([{ problem: 'HARASSMENT', message: 'Rude gestures' }]);
});
