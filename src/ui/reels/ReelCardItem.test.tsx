import { useQuery } from '@apollo/client/react';
import { memberNamed } from '@server/world/members';
import { answersDrawn, pass, passUntilSent, renderView, sent, signIn, standIn } from '@test/bed';
import { screen } from '@testing-library/react';
import { REEL } from '@/api/main/reels';
import { ReelCardItem } from './ReelCardItem';

function Cell({ reelId }: { reelId: string }) {
  const reel = useQuery(REEL, { variables: { reelId } }).data?.reel;
  return <ReelCardItem reel={reel} handleUserPress={jest.fn()} />;
}

test.each([
  ['never completes', undefined, 5],
  ['completes after the first question', 1, 2],
])(
  'the watch of an upload that %s ends, and leaves the card as it is',
  async (_, completeAfter, questions) => {
    const { world } = standIn;
    const reel = world.reels.find(({ ownerId }) => ownerId === memberNamed(world, 'maya')._id);
    if (!reel) throw new Error('Maya needs a reel.');
    reel.uploadComplete = false;
    await signIn();
    renderView(<Cell reelId={reel._id} />);
    await screen.findByText('Processing...');

    for (let asked = 1; asked <= questions; asked++) {
      await passUntilSent('reelStatus', asked);
      await answersDrawn();
      if (asked === completeAfter) reel.uploadComplete = true;
    }
    await pass(20_000);
    await answersDrawn();
    expect(sent('reelStatus')).toHaveLength(questions);
    screen.getByText('Processing...');
  },
);
