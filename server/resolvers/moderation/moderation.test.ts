/*
 * Checks that moderators' decisions can be repeated and that members see their effect. Morgan
 * takes a waiting video from the queue and decides on it and on its owner's profile photo, then
 * jonas looks at the owner's card as an ordinary member.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { USER } from '../../../src/api/main/members';
import {
  APPROVE_PHOTO,
  APPROVE_PROFILE_PHOTO,
  APPROVE_VIDEO,
  PROFILE_PHOTOS_FOR_REVIEW,
  PUBLIC_VIDEOS_FOR_REVIEW,
} from '../../../src/api/moderator';
import { serverForTests } from '../../testKit';

const server = serverForTests();

const cardOf = async (username: string | null) =>
  (await server.as('jonas').ask(USER, { username: username ?? '' })).user;

for (const value of [true, false]) {
  test(`a repeated ${value ? 'approval' : 'rejection'} succeeds, and decides what members see`, async () => {
    const morgan = server.as('morgan');
    const [video] = (await morgan.ask(PUBLIC_VIDEOS_FOR_REVIEW)).publicVideosForReview ?? [];
    assert.ok(video);
    const { uploadId, user } = video;
    // The second round repeats both decisions, and would throw here if a repeat were refused.
    for (let sending = 0; sending < 2; sending++) {
      await morgan.ask(APPROVE_VIDEO, { uploadId, value });
      await morgan.ask(APPROVE_PROFILE_PHOTO, { userId: user._id, value });
    }

    const card = await cardOf(user.username);
    assert.equal(
      card?.videos?.some((shown) => shown.uploadId === uploadId),
      value,
    );
    // After a rejection the card shows no profile photo at all, rather than the rejected one.
    assert.equal(card?.profilePhoto?.uploadId, value ? user.profilePhoto?.uploadId : undefined);
    const { profilePhotosForReview } = await morgan.ask(PROFILE_PHOTOS_FOR_REVIEW);
    // The member leaves the queue after either decision, because a rejection counts as verified
    // too.
    assert.ok(profilePhotosForReview?.every(({ _id }) => _id !== user._id));
  });
}

// Unlike a repeated decision, one on a missing photo is refused, since there is nothing to record
// it on.
test('a photo that is gone cannot be decided on', async () => {
  await assert.rejects(
    server.as('morgan').ask(APPROVE_PHOTO, { uploadId: 'gone', value: true }),
    /not found/,
  );
});
