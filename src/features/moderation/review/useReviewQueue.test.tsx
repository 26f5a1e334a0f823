import { renderView, signIn, standIn } from '@test/bed';
import { waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { APPROVE_PROFILE_PHOTO, PROFILE_PHOTOS_FOR_REVIEW } from '@/api/moderator';
import type { ProfilePhotosForReviewQuery, ReviewUser } from '@/api/types';
import { useReviewQueue } from './useReviewQueue';

let queue: ReturnType<typeof useReviewQueue<ProfilePhotosForReviewQuery, ReviewUser>>;

function Probe() {
  const current = useReviewQueue({
    query: PROFILE_PHOTOS_FOR_REVIEW,
    itemsOf: (data) => data.profilePhotosForReview,
    keyOf: (user) => user._id,
    logAs: 'Error approving photo',
  });
  useEffect(() => void (queue = current));
  return null;
}

const holds = (count: number) => waitFor(() => expect(queue.list.items).toHaveLength(count));

test('a failed reload keeps the list, and a good one shows again a member whose photo waits anew', async () => {
  await signIn('morgan');
  renderView(<Probe />);
  await holds(3);
  const [user] = queue.list.items;
  if (!user) throw new Error('The queue is empty.');
  await queue.decideOn(user)(APPROVE_PROFILE_PHOTO, { userId: user._id, value: true });
  await holds(2);

  standIn.control.fail('profilePhotosForReview', 'Not now.', 1);
  await expect(queue.list.reload()).rejects.toThrow('Not now.');
  await holds(2);

  for (const photo of standIn.world.photos) if (photo.ownerId === user._id) photo.verified = false;
  await queue.list.reload();
  await holds(3);
});
