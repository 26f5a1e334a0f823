import { memberNamed } from '@server/world/members';
import { renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { ME } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { currentMe } from '@/core/members/useMe';
import { castVote } from './castVote';
import { useTally, useVoteCounts } from './counts';

const drawn = jest.fn();

function Likes() {
  const { yesVotesLeft } = useVoteCounts();
  drawn(yesVotesLeft);
  return <Text>{yesVotesLeft}</Text>;
}

test('an own record that a vote has overtaken brings no like back', async () => {
  const { world, control } = standIn;
  memberNamed(world, 'maya').numberOfVotes = 7;
  await signIn();
  const client = renderView(<Likes />);
  await screen.findByText('7');

  control.lag('me', 60_000, 1);
  const refetched = refetchLive(client, [ME]);
  await waitFor(() => expect(sent('me')).toHaveLength(2));
  await castVote(client, { _id: memberNamed(world, 'morgan')._id }, { value: true, hotLike: false });
  await screen.findByText('6');

  drawn.mockClear();
  control.clearFaults();
  await refetched;
  await waitFor(() => expect(useTally.getState().underWay).toBe(0));
  expect(currentMe(client)?.numberOfVotes).toBe(6);
  expect(drawn).not.toHaveBeenCalledWith(7);
});
