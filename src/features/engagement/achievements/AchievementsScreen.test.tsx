import { memberNamed } from '@server/world/members';
import { member, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { pullDown } from '@test/pull';
import { screen, waitFor } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/routes';
import { useUiStore } from '@/core/stores/useUiStore';

const maya = () => memberNamed(standIn.world, 'maya');
const routeName = () => navigationRef.getCurrentRoute()?.name;

async function open() {
  await signIn();
  renderApp();
  await press('Achievements');
}

test('the largest reward comes first, and collecting it pays without leaving the screen', async () => {
  maya().invitedMemberCount = 10;
  await open();
  expect((await screen.findAllByText(/^\+\d+ credits$/))[0]).toHaveTextContent('+1000 credits');
  const collectFirst = async () => member.click((await screen.findAllByText('Collect'))[0] ?? document.body);

  standIn.control.fail('claimAchievement', 'Not now.', 1);
  await collectFirst();
  await screen.findByText('Not now.');
  const asked = sent('me').length;
  await collectFirst();
  await screen.findByText('Well done! The reward has been added to your credits.');
  await screen.findByText('1000 credits claimed');
  await waitFor(() => expect(sent('me').length).toBeGreaterThan(asked));
  expect([maya().account.credits, routeName()]).toEqual([2000, 'AchievementsScreen']);
  expect(screen.queryByText('Connect Instagram')).toBeNull();
});

test('a failed load can be tried again, and a pull brings what has been completed since', async () => {
  standIn.control.fail('achievements', 'Not now.', 1);
  await open();
  await press('Retry');
  await screen.findByText('Invite 10 people');
  const row = () => screen.getByText('Invite 10 people').closest('button')?.parentElement;
  expect(row()).not.toHaveTextContent('Collect');
  maya().invitedMemberCount = 10;
  pullDown(screen.getByText('Invite 10 people'));
  await waitFor(() => expect(row()).toHaveTextContent('Collect'));
});

test.each(['tabs', 'drawer'] as const)(
  'a profile achievement leads into the editor under %s',
  async (navigationType) => {
    useUiStore.setState({ navigationType });
    await open();
    await press('Let them hear you');
    await waitFor(() => expect(routeName()).toBe('MyProfile'));
    await waitFor(() => expect(screen.queryByText('Your Achievements')).toBeNull());
  },
);
