import { relate, unrelate } from '@server/world/people/relations';
import { renderView, signIn, standIn } from '@test/bed';
import { press, record, startInMenu } from '@test/people';
import { act, screen, waitFor } from '@testing-library/react';
import { goBack, navigate } from '@/core/navigation/routes';
import { PrivateMediaScreen } from './PrivateMediaScreen';

const { control, world } = standIn;

const items = () =>
  screen.queryAllByLabelText(/^(Photo|Video)$/).map((item) => item.getAttribute('aria-label'));

test('a private photo can be shared, but not become the profile photo', async () => {
  await startInMenu();
  await press(/My Private Photos/);
  await press('Photo');
  await screen.findByText('Share photo');
  expect(screen.queryByText('Set as profile photo')).toBeNull();
});

test.each([/My Private Photos/, /My Private Videos/])(
  'the cog of %s leads to the list in which access is removed',
  async (entry) => {
    world.relations = [];
    relate(world, record('maya'), 'privateAccess', record('robin'));
    control.fail('removePrivatePhotoAccess', 'Not now.', 1);
    await startInMenu();
    await press(entry);
    await press('Private Media Access');

    for (const outcome of ['Failed to remove access.', 'No one has access to your private photos yet.']) {
      await press(/^Robin/);
      await press('Remove Access');
      await screen.findByText(outcome);
    }
    expect(world.relations).toEqual([]);
  },
);

test("another's private videos come before the photos, and go with the access", async () => {
  const open = () => act(() => navigate('PrivateMediaScreen', { username: 'valentin' }));
  await startInMenu();
  open();
  await waitFor(() => expect(items()).toEqual(['Video', 'Photo']));
  act(() => goBack());
  await waitFor(() => expect(items()).toEqual([]));

  unrelate(world, record('valentin'), 'privateAccess', record('maya'));
  open();
  await screen.findByText(/^Valentin Berg, \d+$/);
  expect(items()).toEqual([]);
});

test('a failure and a member who is gone are told', async () => {
  control.fail('user', 'Not now.', 1);
  await signIn();
  renderView(<PrivateMediaScreen username="nobody" />);
  await screen.findByText('Not now.');
  await press('Retry');
  await screen.findByText('Could not load user...');
});
