/*
 * Drives the video and private album features through the same queries that the app sends, against
 * a test server. Uploads follow the real two steps: ask for a target, then post the file to it as
 * a form. The tests then look at the result through other members' eyes, and move the clock or
 * play the moderator through `server.control` where time or a decision is needed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SEND_MESSAGE_TO_USER } from '../../../src/api/main/chats';
import { USER } from '../../../src/api/main/members';
import {
  DELETE_PRIVATE_VIDEO,
  DELETE_VIDEO,
  ME_VIDEOS,
  PHOTO,
  REMOVE_PRIVATE_PHOTOS_ACCESS,
  UPLOAD_MATCH_VIDEO,
  UPLOAD_VIDEO,
  VIDEO,
} from '../../../src/api/main/uploads';
import type { UploadTarget } from '../../../src/api/types';
import { serverForTests } from '../../testKit';
import { inAlbum } from '../../world/media/media';
import { relate, unrelate } from '../../world/people/relations';

const server = serverForTests();

/**
 * `content.length` counts UTF-16 units, which equals the byte count only for plain ASCII text such
 * as the contents used here.
 */
const announced = (content: string) => ({
  args: { contentType: 'video/mp4', contentLength: String(content.length), fileName: 'clip.mp4' },
});

const postPublic = async (content: string) =>
  post(content, (await server.as('maya').ask(UPLOAD_VIDEO, announced(content))).uploadVideo);

async function post(content: string, { uploadId, uploadPostInfo }: UploadTarget) {
  const body = new FormData();
  for (const { key, value } of uploadPostInfo.fields) body.append(key, value);
  body.append('file', new Blob([content], { type: 'video/mp4' }));
  // No Content-Type header is set, because `fetch` derives it from the form together with the
  // multipart boundary. Setting it by hand would lose that boundary.
  return { uploadId, status: (await fetch(uploadPostInfo.postUrl, { method: 'POST', body })).status };
}

/**
 * The text doubles as `clientId`, so sending the same text twice also repeats the id.
 */
const say = (from: string, to: string, text: string) =>
  server
    .as(from)
    .ask(SEND_MESSAGE_TO_USER, { args: { userId: server.member(to)._id, text, clientId: text } });

test('a public video must be an MP4, waits for review, and only its owner deletes it', async () => {
  assert.equal((await postPublic('just some words')).status, 400);
  // An MP4 file has the letters `ftyp` at bytes 4 to 7, after a four-byte size. The dots fill the
  // place of the size.
  const { uploadId } = await postPublic('....ftypisom');
  // An upload is finished later on the world's clock. Moving it makes the video complete, while
  // `approved` stays false until a moderator decides.
  server.control.moveClock(3600);
  const [maya, jonas] = [server.as('maya'), server.as('jonas')];
  const states = async () =>
    (await maya.ask(ME_VIDEOS)).meVideos.map((one) => [one.uploadComplete, one.approved]);
  assert.deepEqual(await states(), [[true, false]]);

  // Sharing the code in a chat does not open a video that still waits for review.
  await say('maya', 'jonas', `@video:${uploadId}`);
  assert.equal((await jonas.ask(VIDEO, { uploadId })).video, null);
  await assert.rejects(jonas.ask(DELETE_VIDEO, { uploadId }), /not found/);
  // The owner is refused as well, because the video lies in the public album. Both refusals must
  // be tested before the real deletion, since deleting a missing video succeeds.
  await assert.rejects(maya.ask(DELETE_PRIVATE_VIDEO, { uploadId }), /not found/);
  await maya.ask(DELETE_VIDEO, { uploadId });
  assert.deepEqual(await states(), []);
});

for (const kind of ['photo', 'video'] as const) {
  test(`a private ${kind} opens by its owner's code or by access, until that is removed`, async () => {
    const { world } = server;
    const [maya, jonas, morgan] = [server.member('maya'), server.member('jonas'), server.member('morgan')];
    const [item] =
      kind === 'photo' ? inAlbum(world.photos, maya, 'private') : inAlbum(world.videos, maya, 'private');
    assert.ok(item);
    const { uploadId } = item;
    // Tells the two ways to an item apart: `byId` asks for it directly, `listed` looks for it on
    // the card of maya, its owner.
    async function reach(viewer: string) {
      const { ask } = server.as(viewer);
      const byId =
        kind === 'photo' ? (await ask(PHOTO, { uploadId })).photo : (await ask(VIDEO, { uploadId })).video;
      const listed = (await ask(USER, { username: 'maya' })).user?.[`${kind}s`];
      return { byId: !!byId, listed: !!listed?.some((one) => one.uploadId === uploadId) };
    }
    const nothing = { byId: false, listed: false };
    // Access that jonas already had would make the first check fail, and would hide whether the
    // code alone opens the item.
    unrelate(world, maya, 'privateAccess', jonas);

    // A code opens nothing when it comes from someone other than the owner, even if it is sent to
    // the owner.
    await say('jonas', 'maya', `@${kind}:${uploadId}`);
    assert.deepEqual(await reach('jonas'), nothing);
    // Sent by the owner, the same code opens the item by id for the receiver, but does not list it
    // on the owner's card.
    await say('maya', 'jonas', `@${kind}:${uploadId}`);
    assert.deepEqual(await reach('jonas'), { byId: true, listed: false });
    // Whoever received a code cannot pass it on: morgan gets it from jonas, not from the owner.
    await say('jonas', 'morgan', `@${kind}:${uploadId}`);
    assert.deepEqual(await reach('morgan'), nothing);

    // Access opens both ways at once, and removing it closes both again.
    relate(world, maya, 'privateAccess', morgan);
    assert.deepEqual(await reach('morgan'), { byId: true, listed: true });
    await server.as('maya').ask(REMOVE_PRIVATE_PHOTOS_ACCESS, { userId: morgan._id });
    assert.deepEqual(await reach('morgan'), nothing);

    // A block outweighs the code that jonas still has in the chat from the owner.
    relate(world, maya, 'block', jonas);
    assert.equal((await reach('jonas')).byId, false);
  });
}

test('a match video replaces the one before, and others see it only once it is approved', async () => {
  const content = '....ftypisom';
  const upload = async () =>
    post(content, (await server.as('maya').ask(UPLOAD_MATCH_VIDEO, announced(content))).uploadMatchVideo);
  await upload();
  // The id of the second upload is the one to follow, as the first video is replaced when this
  // file arrives.
  const { uploadId } = await upload();
  server.control.moveClock(3600);
  assert.equal(inAlbum(server.world.videos, server.member('maya'), 'match').length, 1);

  const seen = async () => (await server.as('jonas').ask(VIDEO, { uploadId })).video !== null;
  assert.equal(await seen(), false);
  server.control.reviewMatchVideo('maya', 'approved');
  assert.equal(await seen(), true);
  // A later rejection takes back an earlier approval, so the video is hidden again.
  server.control.reviewMatchVideo('maya', 'rejected');
  assert.equal(await seen(), false);
});
