/*
 * Checks the voting: what a like costs, how days and streaks run, when credits are paid, who is
 * dealt, and how matches come about and are told. The helpers deal cards, send likes and pick
 * fresh members from Maya's deck, and `server.control` sets the counters and moves the clock.
 * Since a vote takes its member out of the deck, picking again after a like yields somebody new.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CLEAR_ALL_NO_VOTES, MATCH, MATCHING, SET_GENDER_TO_MAN } from '../../../src/api/main/matching';
import { ME } from '../../../src/api/main/me';
import { serverForTests } from '../../testKit';
import { DAY, HOUR, SECOND } from '../../world/clock';
import { profilePhotoOf } from '../../world/media/media';
import type { Member } from '../../world/members';
import { haveMatched, voteOf } from '../../world/people/relations';
import { deckOf } from '../../world/people/votes';

const server = serverForTests();

const deal = async (username = 'maya', amount = 40) =>
  (await server.as(username).ask(MATCHING, { amount, skipUserIds: [] })).matching;

/**
 * Likes as Maya with an ordinary like unless told otherwise, and returns the answer with the
 * remaining likes and the streak.
 */
const like = async ({ _id }: Member, { as = 'maya', hotLike = false } = {}) =>
  (await server.as(as).ask(MATCH, { userId: _id, value: true, hotLike })).match;

/** Those in Maya's deck who haven't voted on her. */
function strangers() {
  const maya = server.member('maya');
  // Leaving out those who have already voted on Maya keeps a like from answering an earlier one
  // and matching for that reason.
  return deckOf(server.world, maya).filter((other) => other.sample && !voteOf(server.world, other, maya));
}

function stranger() {
  const [first] = strangers();
  assert.ok(first);
  return first;
}

/**
 * The constants are in milliseconds and the control takes seconds, so `DAY` is divided by
 * `SECOND`.
 */
const pass = (time: number) => server.control.moveClock(time / SECOND);

/**
 * Keeps the order in which the notifications are stored, which lets the tests compare whole
 * sequences.
 */
const toldAbout = (to: Member, about: Member) =>
  server.world.notifications
    .filter(({ toId, userId }) => toId === to._id && userId === about._id)
    .map(({ type }) => type);

test('a like costs a like and a hot like a hot like; re-sent, either costs and counts once', async () => {
  server.control.setLikes('maya', 1, 1);
  const liked = stranger();
  const first = await like(liked);
  assert.deepEqual([first.yesVotesLeft, first.hotLikes, first.streak.likeStreakCount], [0, 1, 1]);
  // Nothing is left to spend by now, yet the repeat is answered as before: a known vote is not
  // charged again.
  assert.deepEqual(await like(liked), first);
  await assert.rejects(like(stranger()), /no votes left/);

  const adored = stranger();
  const hot = await like(adored, { hotLike: true });
  // The hot like is paid from its own stock, as no ordinary like was left, but it still raises the
  // streak count to 2.
  assert.deepEqual([hot.yesVotesLeft, hot.hotLikes, hot.streak.likeStreakCount], [0, 0, 2]);
  assert.deepEqual(await like(adored, { hotLike: true }), hot);
  await assert.rejects(like(stranger(), { hotLike: true }), /no hot likes left/);

  const { match: no } = await server.as('maya').ask(MATCH, { userId: stranger()._id, value: false });
  // A no vote is possible without any likes left and doesn't add to the streak.
  assert.equal(no.streak.likeStreakCount, 2);
});

// Each row starts with 3 likes, no hot likes, `given` likes today and 4 completed days; `streak`
// holds today's count, the days in a row and the record. With 20 given, one day later the 4 days
// become 5 and the count restarts. With 19 the row breaks to 0 and the record stays 4. After two
// days the completed day still lifts the record to 5, but the missed one breaks the row.
for (const { name, given, days, likes, streak } of [
  { name: 'a running day', given: 20, days: 0, likes: [3, 0], streak: [20, 4, 4] },
  { name: 'a completed day', given: 20, days: 1, likes: [50, 1], streak: [0, 5, 5] },
  { name: 'a day one like short', given: 19, days: 1, likes: [50, 1], streak: [0, 0, 4] },
  { name: 'a completed day and a missed one', given: 20, days: 2, likes: [50, 1], streak: [0, 0, 5] },
]) {
  test(`likes and streak after ${name}`, async () => {
    const began = Number(server.member('maya').votesDate);
    server.control.setLikes('maya', 3, 0, given, 4);
    // The extra hour makes sure that the clock stands inside a day and not on its edge.
    pass(days * DAY + HOUR);

    const answer = await deal();
    const { likeStreakCount, likeStreakDays, likeStreakDaysMax } = answer.streak;
    assert.deepEqual([answer.yesVotesLeft, answer.hotLikes], likes);
    assert.deepEqual([likeStreakCount, likeStreakDays, likeStreakDaysMax], streak);
    // The start moves by whole days, not to the present moment, so the extra hour is not lost from
    // the new day.
    assert.equal(Number(server.member('maya').votesDate), began + days * DAY);
  });
}

test("bought likes outlast the day, and a newcomer's day begins with the first like", async () => {
  // Without a date no day is running; the first like has to start one.
  server.member('maya').votesDate = undefined;
  server.control.setLikes('maya', 70, 3);
  await like(stranger());
  assert.ok((await server.as('maya').ask(ME)).me.votesDate);

  pass(DAY);
  const { yesVotesLeft, hotLikes, streak } = await deal();
  // One of the 70 likes was spent. The new day leaves 69 and 3 alone, although it raises lower
  // stocks to 50 and 1, as the table above shows.
  assert.deepEqual([yesVotesLeft, hotLikes, streak.likeStreakCount], [69, 3, 0]);
});

test('only a gift day pays, and only at the twentieth like', async () => {
  const { account } = server.member('maya');
  const earnings = [];
  for (const completedDays of [0, 2, 5]) {
    // Starting from 18 likes, the three that follow are the 19th, 20th and 21st of the day.
    server.control.setLikes('maya', 50, 1, 18, completedDays);
    for (let likes = 0; likes < 3; likes++) {
      const before = account.credits;
      await like(stranger());
      earnings.push(account.credits - before);
    }
  }
  // Read it in threes, one group per starting number of days: 0 pays nothing, 2 pays 80 and 5 pays
  // 110, each time at the middle like, the twentieth.
  assert.deepEqual(earnings, [0, 0, 0, 0, 80, 0, 0, 110, 0]);
});

test('a hot like is told and dealt first; the match is told to both, once', async () => {
  const [jonas, morgan] = [server.member('jonas'), server.member('morgan')];
  await like(morgan, { as: 'jonas', hotLike: true });
  assert.equal((await deal('morgan')).users?.[0]?._id, jonas._id);

  assert.equal((await like(jonas, { as: 'morgan' })).isMatch, true);
  // The repeated like must not tell either of them again.
  await like(jonas, { as: 'morgan' });
  // Morgan hears of the hot like first and of the match later; Jonas hears only of the match.
  assert.deepEqual(toldAbout(morgan, jonas), ['STANDARD', 'MATCH']);
  assert.deepEqual(toldAbout(jonas, morgan), ['MATCH']);
});

test('a member whom nobody has voted on finds a match among the first cards', async () => {
  server.control.setReactions('on');
  // Clears the votes of everyone, so a match can't come from a like that was already waiting.
  server.world.votes = [];
  const matches = [];
  for (const { _id } of (await deal('maya', 3)).users ?? []) {
    const other = server.world.members.find((member) => member._id === _id);
    if (other) matches.push((await like(other)).isMatch);
  }
  // The first two likes stay unanswered, and the third is a match at once.
  assert.deepEqual(matches, [false, false, true]);
});

test('nobody is dealt before their photo is approved', async () => {
  const photo = profilePhotoOf(server.world, stranger());
  assert.ok(photo);
  const isDealt = async () => (await deal()).users?.some(({ _id }) => _id === photo.ownerId);
  assert.equal(await isDealt(), true);
  // The photo is the world's own object, so the next deal sees the change.
  photo.approved = false;
  assert.equal(await isDealt(), false);
});

test('some sample members like back later', async () => {
  server.control.setReactions('on');
  const liked = strangers().slice(0, 15);
  // None may match straight away; otherwise the count after the wait would include instant
  // matches.
  for (const other of liked) assert.equal((await like(other)).isMatch, false);

  pass(60 * SECOND);
  const maya = server.member('maya');
  const matched = liked.filter((other) => haveMatched(server.world, maya, other));
  // Some but not all have answered within the minute, so both a silent group and one that always
  // replies would fail.
  assert.ok(matched.length > 0 && matched.length < liked.length);
  for (const other of matched) assert.ok(toldAbout(maya, other).includes('MATCH'));
});

test("clearing the no votes brings back one's own, and nobody who was liked", async () => {
  // The amount is set high to take in the whole deck, as the later count is compared with it.
  const whole = (await deal('maya', 500)).users?.length ?? 0;
  await like(stranger());
  server.control.shortenDeck('maya', 3);
  server.control.shortenDeck('jonas', 2);
  assert.equal((await deal()).users?.length, 3);

  await server.as('maya').ask(CLEAR_ALL_NO_VOTES);
  // The liked member stays out, which makes the deck one smaller than at the start.
  assert.equal((await deal('maya', 500)).users?.length, whole - 1);
  // Jonas's deck is still short, so Maya's call cleared no votes but her own.
  assert.equal((await deal('jonas')).users?.length, 2);
});

test('only moderators fix a gender', async () => {
  // `profile` is the world's live object, so it shows the gender after each request without asking
  // again.
  const { _id: userId, profile } = server.member('maya');
  await assert.rejects(server.as('jonas').ask(SET_GENDER_TO_MAN, { userId }), /Only moderators/);
  assert.equal(profile.gender, 'WOMAN');
  await server.as('morgan').ask(SET_GENDER_TO_MAN, { userId });
  assert.equal(profile.gender, 'MAN');
});

test("Maya's and Jonas's first cards hold every kind", async () => {
  for (const username of ['maya', 'jonas']) {
    // A card counts as one of video, reel or photo, in that order of preference, and adds a second
    // kind if its member likes the viewer. The set must hold all five kinds within eight cards.
    const kinds = (await deal(username, 8)).users?.flatMap(({ matchVideo, latestReel, likesMe }) => [
      matchVideo ? 'video' : latestReel ? 'reel' : 'photo',
      ...(likesMe?.vote ? [likesMe.hot ? 'hot like' : 'like'] : []),
    ]);
    assert.deepEqual(new Set(kinds), new Set(['video', 'reel', 'photo', 'hot like', 'like']));
  }
});
