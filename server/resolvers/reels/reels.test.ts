/*
 * Runs reels and their comments through the API, from upload and approval to promotion and
 * deletion. Helpers act as a named member, and the test server's control moves the clock by
 * seconds, so steps that are due later happen without waiting. The expectations rely on the same
 * starting world in each test: jonas has one reel both where he uploads and, further down, where
 * he deletes it.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import * as comments from '../../../src/api/main/comments';
import * as reels from '../../../src/api/main/reels';
import { UPLOAD_REEL } from '../../../src/api/main/uploads';
import { APPROVE_REEL, MARK_REEL_EXPLICIT } from '../../../src/api/moderator';
import { PROMOTE_REEL } from '../../../src/api/store';
import type { ReelFeedType } from '../../generated/schema';
import { serverForTests } from '../../testKit';
import { newestFirst } from '../../world/lists';
import { ownedBy } from '../../world/media/media';
import { isPromoted } from '../../world/media/reels';
import { isBoosting } from '../../world/members';
import { notificationsOf } from '../../world/notifications/notifications';

const server = serverForTests();
const clip = readFileSync(join(__dirname, '../../media/clips/beach.mp4'));

const reelsOf = (username: string) => newestFirst(ownedBy(server.world.reels, server.member(username)));
const noticesOf = (username: string) => notificationsOf(server.world, server.member(username)).length;

/**
 * Place 0 is the newest reel, so right after a publish this returns the one just uploaded.
 */
function reelOf(username: string, place = 0) {
  const reel = reelsOf(username)[place];
  assert.ok(reel);
  return reel;
}

/**
 * Uploads in two steps, as a client does: ask for a target, then post the form to it. A refusal by
 * the gate rejects at the first step; a bad file shows up as the returned status.
 */
async function publish(username: string, body = clip) {
  const args = { contentType: 'video/mp4', contentLength: String(body.length), fileName: 'a.mp4' };
  const { postUrl, fields } = (await server.as(username).ask(UPLOAD_REEL, { args })).uploadReel
    .uploadPostInfo;
  const form = new FormData();
  // The fields issued with the target go in first and are sent back unchanged, with the file after
  // them.
  fields.forEach(({ key, value }) => form.append(key, value));
  form.append('file', new Blob([body], { type: args.contentType }));
  return (await fetch(postUrl, { method: 'POST', body: form })).status;
}

/**
 * Without a parentId the comment answers the reel itself, and the type follows from that.
 */
async function comment(username: string, rootId: string, parentId = rootId) {
  const args = { text: 'Hello', type: parentId === rootId ? 'REEL' : 'COMMENT', parentId, rootId } as const;
  return (await server.as(username).ask(comments.ADD_REEL_COMMENT, { args })).addReelComment.newCommentId;
}

test('a new reel is processed, then approved with the discount, and draws an audience', async () => {
  server.control.setReactions('on');
  // The file claims to be a video, but its content is not one. It must be refused and leave no
  // reel behind.
  assert.equal(await publish('jonas', Buffer.from('This is no video.')), 400);
  assert.equal(reelsOf('jonas').length, 1);

  assert.equal(await publish('jonas'), 204);
  const reel = reelOf('jonas');
  // A function, as the same reel object is read again after each move of the clock.
  const stage = () => [reel.uploadComplete, !!reel.thumbnailPath, reel.approved, reel.promoteDiscount];
  assert.deepEqual(stage(), [false, false, false, false]);
  // Five seconds are enough for processing but not for approval, which the next sixty bring
  // together with the discount.
  server.control.moveClock(5);
  assert.deepEqual(stage(), [true, true, false, false]);
  server.control.moveClock(60);
  assert.deepEqual(stage(), [true, true, true, true]);
  assert.ok(reel.likedByIds.length > 0 && server.world.comments.some(({ rootId }) => rootId === reel._id));
});

test('a rejection stands, and only the first approved reel brings a boost', async () => {
  const morgan = server.member('morgan');
  await publish('morgan');
  // The moderator decides before the automatic approval is due. Moving the clock past that moment
  // shows that the approval does not overturn the rejection.
  await server.as('morgan').ask(APPROVE_REEL, { reelId: reelOf('morgan')._id, value: false });
  server.control.moveClock(60);
  assert.deepEqual([reelOf('morgan').approved, isBoosting(server.world, morgan)], [false, false]);

  server.control.reviewReel('morgan', 'approved');
  // The end of the first boost is kept to compare: a second approved reel must not extend it.
  const end = morgan.boostExpiresDate;
  assert.ok(isBoosting(server.world, morgan));
  await publish('morgan');
  server.control.moveClock(60);
  assert.equal(morgan.boostExpiresDate, end);
});

test("the challenge's third day promotes that reel for 48 hours, once it is approved", async () => {
  // Two streak days are already counted, so the first upload below makes the third.
  server.control.setStreak('morgan', 'reel', 2, 1);
  await publish('morgan');
  // Taken before the second upload, since reelOf would return that one afterwards. The second
  // falls on the same day, so the streak stays at 3 and it wins nothing.
  const winner = reelOf('morgan');
  await publish('morgan');
  const promoted = () => reelsOf('morgan').filter((reel) => isPromoted(server.world, reel));
  // The promotion is won but must not show yet, as the reel is still waiting for approval.
  assert.deepEqual([server.member('morgan').reelStreakDays, promoted()], [3, []]);
  // The reel is approved along the way and still promoted after 47 hours; two more make 49, which
  // is past the 48.
  server.control.moveClock(47 * 3600);
  assert.deepEqual(promoted(), [winner]);
  server.control.moveClock(2 * 3600);
  assert.deepEqual(promoted(), []);
});

test('the gate closes after five reels in a day, and without a profile photo', async () => {
  const gate = async () =>
    (await server.as('maya').ask(reels.CHECK_ALLOWED_REEL_UPLOAD)).checkAllowedReelUpload;
  for (let count = 0; count < 5; count++) await publish('maya');
  assert.equal((await gate()).allowed, false);
  // The mutation repeats the gate's check, so a client that skips the query is refused all the
  // same.
  await assert.rejects(publish('maya'), /5 reels a day/);
  // A full day later the five reels have left the sliding window.
  server.control.moveClock(86_400);
  assert.equal((await gate()).allowed, true);
  server.member('maya').profilePhotoUploadId = undefined;
  assert.match((await gate()).reason ?? '', /profile photo/);
});

// The ids belong to maya and the requests come from jonas, so the refusals are due to ownership,
// or to the missing moderator role in the last case.
test("nobody changes another's reel or comment", async () => {
  const reelId = reelOf('maya')._id;
  const commentId = await comment('maya', reelId);
  const { ask } = server.as('jonas');
  await assert.rejects(ask(reels.DELETE_REEL, { reelId }), /not one of your/);
  await assert.rejects(ask(reels.SET_REEL_PUSH_NOTIFICATIONS, { reelId, value: false }), /not one of your/);
  await assert.rejects(ask(PROMOTE_REEL, { reelId }), /not one of your/);
  await assert.rejects(ask(comments.DELETE_COMMENT, { commentId }), /not one of your/);
  await assert.rejects(ask(MARK_REEL_EXPLICIT, { reelId, value: true }), /Only moderators/);
});

test('a repeated like, save or deletion changes nothing, and the push switch decides what is told', async () => {
  const reel = reelOf('jonas');
  const reelId = reel._id;
  const counts = () => [reel.likedByIds.length, reel.savedByIds.length, noticesOf('jonas')];
  // Two rounds of liking and saving may add just one like, one save and one notice.
  const expected = counts().map((count) => count + 1);
  for (let round = 0; round < 2; round++) {
    await server.as('maya').ask(reels.REACT_TO_REEL, { reelId, like: true });
    await server.as('maya').ask(reels.ADD_SAVED_REEL, { reelId });
  }
  // With the switch off, the comment that follows must not raise the number of notices.
  await server.as('jonas').ask(reels.SET_REEL_PUSH_NOTIFICATIONS, { reelId, value: false });
  await comment('maya', reelId);
  assert.deepEqual(counts(), expected);

  // The second round asks for a reel that is already gone and must succeed too.
  for (let round = 0; round < 2; round++) await server.as('jonas').ask(reels.DELETE_REEL, { reelId });
  assert.deepEqual(reelsOf('jonas'), []);
});

test('comments are one level deep, and a deleted one takes its replies along', async () => {
  const reelId = reelOf('maya')._id;
  // A comment closed to replies from the starting world. If none existed, the undefined id would
  // fall back to the reel, the comment would be accepted and the rejection below would fail.
  const closed = server.world.comments.find(({ repliesAllowed }) => !repliesAllowed);
  const before = server.world.comments.length;
  const commentId = await comment('jonas', reelId);
  const replyId = await comment('maya', reelId, commentId);
  await assert.rejects(comment('jonas', reelId, replyId), /takes no replies/);
  await assert.rejects(comment('jonas', reelId, closed?._id), /takes no replies/);
  // The parent exists, but under maya's reel, so it cannot be answered under one of jonas.
  await assert.rejects(comment('jonas', reelOf('jonas')._id, commentId), /not available/);
  await server.as('jonas').ask(comments.DELETE_COMMENT, { commentId });
  // Both the comment and its reply were added after the count, and deleting the one has to remove
  // both.
  assert.equal(server.world.comments.length, before);
});

test('the people filter narrows every feed but the own and the saved ones', async () => {
  const maya = server.member('maya');
  // The total covers the whole feed and not the page, which is why it can be 11 with a limit of 5.
  const sizeOf = async (feedType: ReelFeedType) =>
    (await server.as('maya').ask(reels.PAGED_REELS, { page: 1, limit: 5, feedType })).pagedReels.paging.total;
  const sizes = () => Promise.all((['PUBLIC', 'PROMOTED', 'SAVED', 'USER'] as const).map(sizeOf));
  // An age range of exactly 64 fits none of the owners, so a feed that obeys the filter becomes
  // empty.
  maya.filter.minAge = maya.filter.maxAge = 64;
  const [everything, , saved] = await sizes();
  // Without this, feeds that were empty from the start would let the comparison below pass.
  assert.ok(everything && saved);
  maya.settings.filterReels = true;
  assert.deepEqual(await sizes(), [0, 0, saved, 11]);
});

test('a promotion uses the discount up, and is refused while it runs or the reel is unapproved', async () => {
  const { account } = server.member('maya');
  const promote = (place: number) =>
    server.as('maya').ask(PROMOTE_REEL, { reelId: reelOf('maya', place)._id });
  account.credits = 1000;
  // Place 1 is approved and has the discount, while place 2 is unapproved and serves for the
  // refusal.
  await promote(1);
  await assert.rejects(promote(1), /already promoted/);
  await assert.rejects(promote(2), /Only an approved/);
  // The first promotion took 150 and the two refusals nothing. The next one takes 300, from 850 to
  // 550, as the discount is used up.
  assert.equal(account.credits, 850);
  server.control.moveClock(48 * 3600);
  await promote(1);
  assert.equal(account.credits, 550);
});
