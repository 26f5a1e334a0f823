import { member, pass, renderView, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { LikeStreakButton } from './LikeStreakButton';

const show = (likeStreakCount: number, likeStreakDays = 0) =>
  renderView(<LikeStreakButton {...{ likeStreakCount, likeStreakDays }} size={100} iconSize={50} />);

test.each([
  [0, 0, 'Start a streak by liking 20 members today', '0'],
  [0, 4, 'Continue your streak by liking 20 members today', '0'],
  [7, 4, undefined, '35'],
  [20, 4, undefined, undefined],
  [-1, 0, undefined, '0'],
])('the button at %i likes and %i days', async (count, days, hint, percent) => {
  show(count, days);
  await screen.findByLabelText('Your streak');
  expect(screen.queryByText(/streak by liking/)?.textContent).toBe(hint);
  expect(screen.queryByRole('progressbar')?.getAttribute('aria-valuenow')).toBe(percent);
  expect(screen.queryByText(/%/)?.textContent).toBe(percent && `${percent}%`);
});

test('the hint uncovers the card after a while', async () => {
  show(0);
  await screen.findByText(/streak by liking/);
  await pass(6000);
  await waitFor(() => expect(screen.queryByText(/streak by liking/)).toBeNull());
});

test.each([
  [7, 0, 'Progress today: 35%', 'Like 13 more people today to keep your streak going!'],
  [19, 2, 'Progress today: 95%', 'Like 1 more people today to earn a gift!'],
  [20, 2, 'Progress today: 100%', "Congratulations! You've earned a gift today!"],
  [23, 30, 'Progress today: 115%', "Great job! You've reached your goal today!"],
])("the dialog shows the server's %i likes and %i days", async (count, days, progress, goal) => {
  standIn.control.setLikes('maya', 10, 1, count, days);
  await signIn();
  show(1);
  await member.click(await screen.findByLabelText('Your streak'));

  await screen.findByText(progress);
  screen.getByText(goal);
  screen.getByText(`(day ${days + 1})`);
  screen.getByText('Each gift is worth 50+(day*10) credits.');
});
