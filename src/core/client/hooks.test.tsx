import { answersDrawn, member, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { Button, Text } from 'react-native';
import { CURRENT_APP_VERSION, ME_PROFILE, UPDATE_PROFILE } from '@/api/main/me';
import { useMe } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useUser } from '@/core/members/useUser';
import { Pending } from '@/ui/feedback/Pending';
import { refetchLive } from './refetch';
import { cutOffRequests } from './sessionLink';
import { runAction, useAction } from './useAction';
import { useAnswer } from './useAnswer';

const { control } = standIn;

beforeEach(() => signIn());

describe('useAction', () => {
  function Rename({ onSuccess }: { onSuccess: () => void }) {
    const [rename, running] = useAction(UPDATE_PROFILE, {
      success: 'Meet idea added!',
      onSuccess,
      refetch: [ME_PROFILE],
    });
    useAnswer(ME_PROFILE, {}, () => {});
    return (
      <Button title={running ? 'Wait' : 'Save'} onPress={() => rename({ profile: { firstName: 'Mia' } })} />
    );
  }

  test('ignores a second press, then tells of the success and refetches', async () => {
    const onSuccess = jest.fn();
    renderView(<Rename onSuccess={onSuccess} />);
    control.lag('updateProfile', 30_000);
    await member.click(screen.getByText('Save'));
    await member.click(await screen.findByText('Wait'));
    await waitFor(() => expect(sent('updateProfile')).toHaveLength(1));
    control.clearFaults();

    expect(await screen.findByRole('alert')).toHaveTextContent('Meet idea added!');
    await waitFor(() => expect(sent('meProfile')).toHaveLength(2));
    expect(sent('updateProfile')).toHaveLength(1);
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });

  test("shows the server's message and no success for a failure, refetches, and can be pressed again", async () => {
    const onSuccess = jest.fn();
    renderView(<Rename onSuccess={onSuccess} />);
    control.fail('updateProfile', 'Not today.', 1);
    await member.click(screen.getByText('Save'));
    expect(await screen.findByRole('alert')).toHaveTextContent('Not today.');
    expect(onSuccess).not.toHaveBeenCalled();
    await waitFor(() => expect(sent('meProfile')).toHaveLength(2));

    await member.click(await screen.findByText('Save'));
    expect(await screen.findByText('Meet idea added!')).toBeInTheDocument();
  });

  test('refetches nothing once the sign-in has ended', async () => {
    const client = renderView(<Rename onSuccess={() => {}} />);
    await waitFor(() => expect(sent('meProfile')).toHaveLength(1));
    control.fail('updateProfile', 'Not today.', 1);
    const options = { refetch: [ME_PROFILE], awaitRefetch: true, onError: cutOffRequests };
    await runAction(client, UPDATE_PROFILE, { profile: {} }, options);
    expect(sent('meProfile')).toHaveLength(1);
  });
});

test('useAnswer runs for each answer of the network, not for a failure or a change of the cache', async () => {
  const answers: unknown[] = [];
  function Watcher() {
    useAnswer(CURRENT_APP_VERSION, {}, (data) => answers.push(data.currentAppVersion));
    return null;
  }
  const client = renderView(<Watcher />);
  await waitFor(() => expect(answers).toEqual(['1.0.0']));

  await refetchLive(client, [CURRENT_APP_VERSION]);
  control.fail('currentAppVersion', 'Down.', 1);
  await refetchLive(client, [CURRENT_APP_VERSION]);
  client.writeQuery({ query: CURRENT_APP_VERSION, data: { currentAppVersion: '9.9.9' } });
  await answersDrawn();

  expect(answers).toEqual(['1.0.0', '1.0.0']);
});

test('a failed useAnswer gives its error until it is asked again', async () => {
  const then = jest.fn();
  function Watcher() {
    const { error, refetch } = useAnswer(CURRENT_APP_VERSION, {}, then);
    return <Pending error={error} onRetry={refetch} />;
  }
  control.fail('currentAppVersion', 'Down.', 1);
  renderView(<Watcher />);
  expect(await screen.findByRole('alert')).toHaveTextContent('Down.');

  await member.click(screen.getByText('Retry'));
  await waitFor(() => expect(then).toHaveBeenCalledTimes(1));
  expect(screen.queryByRole('alert')).toBeNull();
});

describe('refetchLive while the same query is on its way', () => {
  async function refetchBehindSlowAnswer() {
    const Name = () => <Text>{useProfile().profile?.firstName}</Text>;
    control.lag('meProfile', 60_000, 1);
    const client = renderView(<Name />);
    await waitFor(() => expect(sent('meProfile')).toHaveLength(1));
    return { ended: Promise.all([refetchLive(client, [ME_PROFILE]), refetchLive(client, [ME_PROFILE])]) };
  }

  test('waits for that answer, then asks once more for all who waited', async () => {
    const { ended } = await refetchBehindSlowAnswer();
    control.clearFaults();
    await ended;
    expect(sent('meProfile')).toHaveLength(2);
  });

  test('asks nothing once the sign-in has ended', async () => {
    const { ended } = await refetchBehindSlowAnswer();
    cutOffRequests();
    await ended;
    expect(sent('meProfile')).toHaveLength(1);
  });
});

test('every reader of the signed-in member shares one request, which names the app version', async () => {
  const Name = ({ cacheOnly }: { cacheOnly?: boolean }) => (
    <Text>{useMe(cacheOnly ? 'cache-only' : undefined)?.username}</Text>
  );
  renderView([<Name key="asks" />, <Name key="reads" cacheOnly />]);
  await waitFor(() => expect(screen.getAllByText('maya')).toHaveLength(2));
  expect(sent('me').map(({ variables }) => variables)).toEqual([{ currentAppVersion: '1.0.0' }]);
});

test('useUser gives another member, or the failure', async () => {
  function Other({ username }: { username: string }) {
    const { user, error } = useUser(username);
    return <Text>{error ? `no ${username}` : user?.profile?.firstName}</Text>;
  }
  renderView(<Other username="jonas" />);
  expect(await screen.findByText('Jonas')).toBeInTheDocument();

  control.fail('user', 'Down.');
  renderView(<Other username="morgan" />);
  expect(await screen.findByText('no morgan')).toBeInTheDocument();
});
