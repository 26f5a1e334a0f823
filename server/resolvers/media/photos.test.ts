import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { ANALYZE_PROFILE_IMAGE } from '../../../src/api/ai';
import { Ai_Mode } from '../../../src/api/enums';
import {
  DELETE_PHOTO,
  DELETE_PRIVATE_PHOTO,
  ME_PHOTOS,
  PHOTO,
  SET_PROFILE_IMAGE,
  UPLOAD_PHOTO,
  UPLOAD_PRIVATE_PHOTO,
} from '../../../src/api/main/uploads';
import type { UploadTarget } from '../../../src/api/types';
import { serverForTests } from '../../testKit';

const server = serverForTests();

const drawing = sharp({ create: { width: 600, height: 800, channels: 3, background: 'teal' } })
  .png()
  .toBuffer();
const announce = async (changes = {}) => ({
  args: {
    contentType: 'image/png',
    contentLength: String((await drawing).length),
    fileName: '../../../me.png',
    ...changes,
  },
});

type Part = [string, string | Blob];
const fileOf = (body: Buffer, type = 'image/png'): Part => [
  'file',
  new Blob([new Uint8Array(body)], { type }),
];

async function post({ uploadPostInfo }: UploadTarget, tamper = (parts: Part[]) => parts) {
  const fields = uploadPostInfo.fields.map(({ key, value }): Part => [key, value]);
  const body = new FormData();
  for (const part of tamper([...fields, fileOf(await drawing)])) body.append(...part);
  const answer = await fetch(uploadPostInfo.postUrl, { method: 'POST', body });
  return `${answer.status} ${await answer.text()}`.trim();
}

const targetFor = async (username: string) =>
  (await server.as(username).ask(UPLOAD_PHOTO, await announce())).uploadPhoto;
const photosOf = async (username: string) => (await server.as(username).ask(ME_PHOTOS)).mePhotos;

test('a posted photo is listed at once, and complete some seconds later', async () => {
  const target = await targetFor('maya');
  assert.equal((await photosOf('maya')).length, 3);
  assert.equal(await post(target), '204');
  const fresh = (await photosOf('maya'))[3];
  assert.deepEqual(
    [fresh?.uploadId, fresh?.uploadComplete, fresh?.thumbnailUrl],
    [target.uploadId, false, null],
  );

  server.control.moveClock(3);
  const done = (await photosOf('maya'))[3];
  assert.ok(done?.uploadComplete && done.blurhash && done.thumbnailUrl && !done.verified);
  assert.doesNotMatch(done.url, /me\.png/);
  assert.deepEqual(Buffer.from(await (await fetch(done.url)).arrayBuffer()), await drawing);
  assert.equal((await sharp(await (await fetch(done.thumbnailUrl)).arrayBuffer()).metadata()).width, 360);
});

test('the storage takes only the form that was signed', async () => {
  const png = await drawing;
  const withFile = (file: Part) => (parts: Part[]) => parts.with(-1, file);
  const cases: [(parts: Part[]) => Part[], RegExp][] = [
    [(parts) => parts.slice(1), /^403 .* unknown/],
    [(parts) => parts.toReversed(), /^400 The file must be the last/],
    [(parts) => [...parts.slice(0, -1).toReversed(), fileOf(png)], /^403 The fields/],
    [(parts) => parts.with(-2, ['signature', 'forged']), /^403 The fields/],
    [(parts) => [['extra', ''], ...parts], /^403 The fields/],
    [withFile(fileOf(png.subarray(1))), /^400 .* size/],
    [withFile(fileOf(png, 'image/jpeg')), /^400 .* type/],
    [withFile(fileOf(Buffer.alloc(png.length))), /^400 .* not a JPG or PNG/],
  ];
  for (const [tamper, answer] of cases) assert.match(await post(await targetFor('maya'), tamper), answer);
  assert.equal((await photosOf('maya')).length, 3);
});

test('a target keeps one file however often that is posted, and not for long', async () => {
  const [raced, late] = [await targetFor('maya'), await targetFor('maya')];
  assert.deepEqual(await Promise.all([post(raced), post(raced)]), ['204', '204']);
  assert.equal((await photosOf('maya')).length, 4);
  server.control.moveClock(16 * 60);
  assert.equal(await post(late), '403 This upload target has expired.');
});

test('no target is handed out for what the storage would not keep', async () => {
  const ask = async (changes: object) => server.as('maya').ask(UPLOAD_PHOTO, await announce(changes));
  await ask({ contentLength: '128000000' });
  await assert.rejects(ask({ contentLength: '128000001' }), /too big/);
  await assert.rejects(ask({ contentLength: '1e3' }), /not valid/);
  await assert.rejects(ask({ contentType: 'image/gif' }), /not allowed/);
});

test('a stalled upload never finishes, and the next one does', async () => {
  server.control.stallNextUpload();
  await post(await targetFor('maya'));
  await post(await targetFor('maya'));
  server.control.moveClock(3600);
  assert.deepEqual(
    (await photosOf('maya')).slice(3).map((photo) => photo.uploadComplete),
    [false, true],
  );
});

test('the profile photo passes to the next photo that is not rejected, then to the first new public one', async () => {
  const { ask } = server.as('maya');
  const [first = '', second = '', third = ''] = (await photosOf('maya')).map(({ uploadId }) => uploadId);
  server.control.reviewPhoto('maya', 2, 'rejected');
  await assert.rejects(ask(SET_PROFILE_IMAGE, { uploadId: second }), /rejected/);

  await ask(DELETE_PHOTO, { uploadId: first });
  assert.equal(server.member('maya').profilePhotoUploadId, third);
  await ask(DELETE_PHOTO, { uploadId: third });
  assert.deepEqual(await ask(DELETE_PHOTO, { uploadId: third }), { deletePhoto: true });

  await post((await ask(UPLOAD_PRIVATE_PHOTO, await announce())).uploadPrivatePhoto);
  assert.equal(server.member('maya').profilePhotoUploadId, undefined);
  const target = await targetFor('maya');
  await post(target);
  assert.equal(server.member('maya').profilePhotoUploadId, target.uploadId);
});

test("others see a public photo once it is approved, and can't touch it", async () => {
  const target = await targetFor('maya');
  const photo = { uploadId: target.uploadId };
  await post(target);
  server.control.moveClock(3);
  const { ask } = server.as('jonas');

  assert.equal((await ask(PHOTO, photo)).photo, null);
  server.control.reviewPhoto('maya', 4, 'approved');
  assert.ok((await ask(PHOTO, photo)).photo);
  await assert.rejects(ask(SET_PROFILE_IMAGE, photo), /not found/);
  await assert.rejects(ask(DELETE_PHOTO, photo), /not found/);
  await assert.rejects(ask(DELETE_PRIVATE_PHOTO, photo), /not found/);
});

test('the coach has a text for each tone, and needs a profile photo', async () => {
  const { ask } = server.as('maya');
  const modes = Object.values(Ai_Mode);
  const answers = await Promise.all(modes.map((mode) => ask(ANALYZE_PROFILE_IMAGE, { mode })));
  assert.equal(new Set(answers.map((answer) => answer.analyzeProfileImage)).size, modes.length);

  server.member('maya').profilePhotoUploadId = undefined;
  await assert.rejects(ask(ANALYZE_PROFILE_IMAGE, {}), /no profile photo/);
});

test('while sample members react, a first photo passes its review by itself, and no other', async () => {
  server.control.setReactions('on');
  for (let uploads = 0; uploads < 2; uploads++) {
    await post(await targetFor('robin'));
    server.control.moveClock(60);
  }
  assert.deepEqual(
    (await photosOf('robin')).map(({ approved }) => approved),
    [true, false],
  );
});
