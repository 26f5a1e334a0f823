import { memberNamed } from '@server/world/members';
import { member, pass, passUntilSent, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { readToken } from '@/core/client/session';
import { openArea } from '@/core/navigation/areas';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useUiStore } from '@/core/stores/useUiStore';

const maya = () => memberNamed(standIn.world, 'maya');
const pauseSwitch = () => screen.findByLabelText('Deactivate account');
const write = (value: string) =>
  fireEvent.change(screen.getByLabelText('Write some feedback'), { target: { value } });

async function arrive() {
  await signIn();
  renderApp();
  await screen.findByText('Log Out');
}

async function chooseReason() {
  await press('Select a reason for deleting');
  await press('Found someone');
  await waitFor(() => expect(screen.queryByText('Select a reason for deleting')).toBeNull());
}

test('the first question pauses by its button alone', async () => {
  await arrive();
  openArea('menu', 'SupportScreen');
  await press('Delete Account');
  await screen.findByText('Delete account?');
  await member.keyboard('{Escape}');
  await waitFor(() => expect(screen.queryByText('Delete account?')).toBeNull());
  expect(sent('deactivate')).toEqual([]);

  await press('Delete Account');
  await press('Pause');
  await screen.findByText('Your account has been deactivated.');
  expect(maya().deactivated).toBe(true);
});

test.each(['tabs', 'drawer'] as const)(
  'a chat leads a paused member to the switch (%s)',
  async (navigationType) => {
    useUiStore.setState({ navigationType });
    maya().deactivated = true;
    await arrive();
    navigate('ChatScreen', { userId: memberNamed(standIn.world, 'jonas')._id });
    await press('Activate here');
    await waitFor(async () => expect(await pauseSwitch()).toBeChecked());

    await member.click(await pauseSwitch());
    await screen.findByText('Your account has been activated.');
    await screen.findByText(/^If you wish to take a pause/);
    expect(await pauseSwitch()).not.toBeChecked();
  },
);

test('a refused pause is told, and its switch stays', async () => {
  standIn.control.fail('deactivate', 'Not now.');
  await arrive();
  navigate('MyAccountScreen');
  await screen.findByText('1000 Credits');
  await member.click(await pauseSwitch());
  await screen.findByText('Failed to handle deactivate status...');
  expect(await pauseSwitch()).toBeChecked();
});

test('the whole chain deletes the account, ends the sign-in and says so afterwards', async () => {
  await arrive();
  openArea('menu', 'SupportScreen');
  for (const step of ['Delete Account', 'Delete', 'Confirm']) await press(step);
  await chooseReason();
  await press('Delete now');

  await screen.findByText("I'm already a member");
  expect(sent('permanentlyDelete')).toMatchObject([
    { variables: { args: { reason: 'FoundSomeone', text: '' } } },
  ]);
  expect(await readToken()).toBeNull();
  await pass(2000);
  await screen.findByText('Account has been deleted.');
});

test('the survey wants a reason first and 3000 characters at most, and outlasts a refusal and a lost answer', async () => {
  standIn.control.fail('permanentlyDelete', 'Not now.');
  await arrive();
  openModal('DeleteSurveyModal');
  await screen.findByText('Delete now');
  write('a'.repeat(3001));
  await press('Delete now');
  await screen.findByText('Please select a reason for deleting.');

  await chooseReason();
  await press('Delete now');
  await screen.findByText('Please limit your text to 3000 characters.');

  write('a'.repeat(3000));
  await press('Delete now');
  await screen.findByText('Failed to delete account. Please contact support.');
  expect(sent('permanentlyDelete')).toHaveLength(1);
  expect(isModalOpen('DeleteSurveyModal')).toBe(true);
  expect(await readToken()).not.toBeNull();

  standIn.control.clearFaults();
  standIn.control.loseAnswer('permanentlyDelete', 1);
  await press('Delete now');
  await passUntilSent('permanentlyDelete', 4);
  await screen.findByText("I'm already a member");
  await pass(2000);
  await screen.findByText('Account has been deleted.');
});
