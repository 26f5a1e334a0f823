import { answersDrawn, member, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import type { Gender } from '@/api/enums';
import { cutOffRequests } from '@/core/client/sessionLink';
import { useProfile } from '@/core/members/useProfile';
import { Button } from '@/ui/controls/Button';
import { useUpdateProfile } from './useUpdateProfile';

function Wishes() {
  const { profile } = useProfile();
  const [updateProfile, running] = useUpdateProfile();
  const add = (gender: Gender) =>
    updateProfile(({ lookingFor }) => ({ lookingFor: [...(lookingFor ?? []), gender] }));

  function change() {
    void updateProfile({ lookingFor: [] });
    void add('WOMAN');
    void add('MAN');
  }
  return (
    profile && (
      <Button
        title={`Looking for ${profile.lookingFor?.join(' and ')}`}
        disabled={running}
        onPress={change}
      />
    )
  );
}

test('quick changes go out in turn, each list made from what the one before has left', async () => {
  await signIn();
  renderView(<Wishes />);
  standIn.control.lag('updateProfile', 200, 2);
  await member.click(await screen.findByRole('button'));

  await screen.findByText('Looking for WOMAN and MAN');
  expect(sent('updateProfile').map(({ variables }) => variables.profile)).toEqual([
    { lookingFor: [] },
    { lookingFor: ['WOMAN'] },
    { lookingFor: ['WOMAN', 'MAN'] },
  ]);
});

test('a refused change is told, and holds up no other', async () => {
  await signIn();
  renderView(<Wishes />);
  standIn.control.fail('updateProfile', 'Not now.', 1);
  await member.click(await screen.findByRole('button'));

  await screen.findByText('Not now.');
  await waitFor(() => expect(sent('updateProfile')).toHaveLength(3));
});

test('changes that still wait when the sign-in ends are dropped', async () => {
  await signIn();
  renderView(<Wishes />);
  standIn.control.lag('updateProfile', 60_000, 1);
  const button = await screen.findByRole('button');
  await member.click(button);
  await waitFor(() => expect(sent('updateProfile')).toHaveLength(1));
  expect(button).toBeDisabled();

  cutOffRequests();
  await waitFor(() => expect(button).toBeEnabled());
  await answersDrawn();
  expect(sent('updateProfile')).toHaveLength(1);
});
