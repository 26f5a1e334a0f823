import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  ADD_LIVE_COMMENT,
  CURRENT_LIVE_VIEWERS,
  GET_LIVE_STREAM_COMMENTS,
  GET_LIVE_STREAM_DATA,
  SEND_LIVE_GIFT,
  SET_LIVE_BAN,
} from '../../../src/api/main/live';
import {
  HOST_STREAMIO_LIVE,
  JOIN_STREAMIO_LIVE,
  LEAVE_STREAMIO_LIVE,
  STOP_STREAMIO_LIVE,
} from '../../../src/api/media';
import { serverForTests } from '../../testKit';

const server = serverForTests();

const firstPage = { paging: { type: 'page', pageArgs: { page: 1, limit: 20 } } };

/** Maya is live, and Jonas watches. */
async function stream() {
  const [maya, jonas] = [server.as('maya'), server.as('jonas')];
  const userId = server.member('maya')._id;
  await maya.ask(HOST_STREAMIO_LIVE);
  const { token } = (await jonas.ask(JOIN_STREAMIO_LIVE, { userId })).joinStreamIoLive;
  const poll = async (who: typeof maya, videoActive = true, lastPollDate = new Date(0).toISOString()) =>
    (await who.ask(GET_LIVE_STREAM_DATA, { userId, videoActive, lastPollDate })).getLiveStreamData;
  const isCutOff = () => server.world.videoPasses.find((pass) => pass.token === token)?.revoked;
  return { maya, jonas, userId, poll, isCutOff };
}

test("a stream ends three minutes after the host's last poll with video", async () => {
  const { maya, jonas, poll, isCutOff } = await stream();
  server.control.moveClock(100);
  await poll(maya, true);
  server.control.moveClock(179);
  await poll(maya, false);
  const { isSending, videoActive } = await poll(jonas, true);
  assert.deepEqual({ isSending, videoActive }, { isSending: true, videoActive: false });

  server.control.moveClock(2);
  assert.equal(server.member('maya').sendingLive, false);
  assert.equal((await poll(jonas)).isSending, false);
  assert.ok(isCutOff());
});

test("the host's next stream is not the one that a viewer watched", async () => {
  const { maya, jonas, poll } = await stream();
  await maya.ask(HOST_STREAMIO_LIVE);
  assert.deepEqual([(await poll(maya)).isSending, (await poll(jonas)).isSending], [true, false]);
});

test('a viewer counts while polls come, and leaves notes that outlast the stream', async () => {
  const { maya, jonas, poll } = await stream();
  const count = async () => (await poll(maya)).currentViewers;
  assert.equal(await count(), 1);
  server.control.moveClock(30);
  assert.equal(await count(), 0);
  await poll(jonas);
  assert.equal(await count(), 1);

  await jonas.ask(LEAVE_STREAMIO_LIVE);
  await poll(jonas);
  assert.equal(await count(), 0);
  await maya.ask(STOP_STREAMIO_LIVE);
  const { nodes } = (await maya.ask(GET_LIVE_STREAM_COMMENTS, firstPage)).getLiveStreamComments;
  assert.deepEqual(
    nodes.slice(0, 2).map(({ status }) => status),
    ['Left', 'Joined'],
  );
});

test('a ban cuts the picture off, and holds for the next stream', async () => {
  const { maya, jonas, userId, poll, isCutOff } = await stream();
  await maya.ask(SET_LIVE_BAN, { userId: server.member('jonas')._id, value: true });
  assert.ok(isCutOff());
  const { isSending, isBanned } = await poll(jonas);
  assert.ok(isSending && isBanned);

  await maya.ask(HOST_STREAMIO_LIVE);
  await assert.rejects(jonas.ask(JOIN_STREAMIO_LIVE, { userId }), /banned/);
  await assert.rejects(jonas.ask(ADD_LIVE_COMMENT, { userId, comment: 'Hi' }), /banned/);
  await assert.rejects(jonas.ask(SEND_LIVE_GIFT, { userId, gift: 'Rose' }), /banned/);
});

test('what is refused costs nothing', async () => {
  const { maya, jonas, userId } = await stream();
  const { account } = server.member('jonas');
  account.credits = 110;
  await jonas.ask(SEND_LIVE_GIFT, { userId, gift: 'Heart' });
  await assert.rejects(jonas.ask(SEND_LIVE_GIFT, { userId, gift: 'Heart' }), /enough credits/);
  await assert.rejects(jonas.ask(ADD_LIVE_COMMENT, { userId, comment: ' ' }), /empty/);
  await assert.rejects(maya.ask(SET_LIVE_BAN, { userId, value: true }), /yourself/);
  await assert.rejects(maya.ask(JOIN_STREAMIO_LIVE, { userId }), /your own/);

  await maya.ask(STOP_STREAMIO_LIVE);
  await assert.rejects(jonas.ask(SEND_LIVE_GIFT, { userId, gift: 'Rose' }), /ended/);
  await assert.rejects(jonas.ask(JOIN_STREAMIO_LIVE, { userId }), /ended/);
  assert.equal(account.credits, 10);

  server.member('maya').profilePhotoUploadId = undefined;
  await assert.rejects(maya.ask(HOST_STREAMIO_LIVE), /approved/);
});

test('sample members come, comment, give and go, and no entry falls between two polls', async () => {
  server.control.setReactions('on');
  const { maya, poll } = await stream();
  const seen = new Set<string>();
  let since: string | undefined;
  for (let polls = 0; polls < 14; polls++) {
    server.control.moveClock(5);
    const { comments, lastPollDate } = await poll(maya, true, since);
    comments.forEach(({ _id }) => seen.add(_id));
    since = lastPollDate;
  }
  const { comments } = await poll(maya);
  assert.deepEqual(
    [...seen],
    comments.map(({ _id }) => _id),
  );
  const kinds = new Set(comments.map(({ status, gift }) => status ?? (gift ? 'gift' : 'text')));
  assert.deepEqual(kinds, new Set(['Joined', 'text', 'gift', 'Left']));
});

test('a control fills a stream with more viewers than the world had', async () => {
  const { maya, userId } = await stream();
  const count = server.world.members.length + 10;
  server.control.fillStream('maya', count, 5);
  const { paging } = (await maya.ask(CURRENT_LIVE_VIEWERS, { userId, ...firstPage })).currentLiveViewers;
  assert.equal(paging.total, count + 1);
});
