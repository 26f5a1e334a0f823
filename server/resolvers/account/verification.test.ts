/*
 * Checks phone codes and selfies through the API. A code is asked for, read from the outbox and
 * sent back, with the server's clock moved by seconds where time has to pass. A selfie takes two
 * requests: announce gets an upload target and post sends the file there, so a test can look at
 * the status in between or let two uploads compete.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { ADD_PHONE_NUMBER, VERIFY_PHONE_NUMBER } from '../../../src/api/main/me';
import { ME_PHOTO_VERIFICATION, PHOTO, UPLOAD_PHOTO_VERIFICATION } from '../../../src/api/main/uploads';
import type { UploadTarget } from '../../../src/api/types';
import { serverForTests } from '../../testKit';
import { inAlbum } from '../../world/media/media';
import { notificationsOf } from '../../world/notifications/notifications';

const server = serverForTests();
const NUMBER = '+4915123456789';

/**
 * Asks for a code and reads it from the newest message, checking that it went to the number that
 * was given.
 */
async function codeFor(username: string, phoneNumber = NUMBER) {
  await server.as(username).ask(ADD_PHONE_NUMBER, { phoneNumber });
  const message = server.world.outbox.at(-1);
  assert.ok(message?.kind === 'sms' && message.code && message.to === phoneNumber);
  assert.match(message.code, /^\d{6}$/);
  return message.code;
}
const verify = (username: string, code: string) => server.as(username).ask(VERIFY_PHONE_NUMBER, { code });

test('only the newest code counts, once, and then its number is stored', async () => {
  const older = await codeFor('maya', '+46701234567');
  const newer = await codeFor('maya');
  // Two random codes are equal once in a million runs, and then the older one would work.
  if (older !== newer) await assert.rejects(verify('maya', older), /not correct/);
  // Jonas has asked for no code, so another member's code is as wrong for him as a made-up one.
  await assert.rejects(verify('jonas', newer), /not correct/);
  assert.equal(server.member('maya').phoneNumber, undefined);

  // Nine minutes, so the code is still within its ten.
  server.control.moveClock(9 * 60);
  await verify('maya', newer);
  const { phoneNumber, verifiedPhone } = server.member('maya');
  assert.deepEqual([phoneNumber, verifiedPhone], [NUMBER, true]);
  // Confirming clears the code, so the same digits fail a second time.
  await assert.rejects(verify('maya', newer), /not correct/);
});

test('a code ends after ten minutes', async () => {
  const code = await codeFor('maya');
  server.control.moveClock(10 * 60);
  await assert.rejects(verify('maya', code), /expired/);
});

test('a number belongs to who confirms it first', async () => {
  const late = await codeFor('jonas');
  // Jonas got his code while the number was still free, so confirming has to check again who holds
  // it.
  await verify('maya', await codeFor('maya'));
  await assert.rejects(verify('jonas', late), /already in use/);
  await assert.rejects(codeFor('jonas'), /already in use/);
  // Without the plus and the country code the number fails on its form, before anyone looks for
  // its holder.
  await assert.rejects(codeFor('jonas', '0151 23456789'), /valid phone number/);
});

/**
 * Encoded once: the promise is shared and awaited wherever the bytes or their length are needed.
 */
const drawing = sharp({ create: { width: 6, height: 8, channels: 3, background: 'teal' } })
  .png()
  .toBuffer();

async function announce() {
  const args = {
    contentType: 'image/png',
    contentLength: String((await drawing).length),
    fileName: 'me.png',
  };
  return (await server.as('maya').ask(UPLOAD_PHOTO_VERIFICATION, { args })).uploadPhotoVerification;
}

/**
 * The fields that came with the target go into the form ahead of the file. The status is returned
 * as it is, so that a test can expect a refusal.
 */
async function post({ uploadPostInfo: { postUrl, fields } }: UploadTarget) {
  const body = new FormData();
  for (const { key, value } of fields) body.append(key, value);
  body.append('file', new Blob([new Uint8Array(await drawing)], { type: 'image/png' }));
  return (await fetch(postUrl, { method: 'POST', body })).status;
}
const status = async () => (await server.as('maya').ask(ME_PHOTO_VERIFICATION)).mePhotoVerification?.status;

test('a selfie is pending once its file has arrived, and then no other is taken', async () => {
  // Both targets can be issued because no file has arrived yet. The first file turns the status to
  // Pending, and the second is turned away with 409 on arrival.
  const [first, second] = [await announce(), await announce()];
  assert.equal(await status(), 'None');
  assert.deepEqual([await post(first), await post(second), await status()], [204, 409, 'Pending']);
  await assert.rejects(announce(), /already sent/);
});

test('a rejected selfie can be replaced; an approved one stays, pays nothing and is shown to nobody', async () => {
  const maya = server.member('maya');
  // Takes the number now, to compare with the balance after the approval.
  const { credits } = maya.account;
  const newest = () => notificationsOf(server.world, maya)[0]?.message;

  await post(await announce());
  server.control.reviewSelfie('maya', 'rejected');
  assert.deepEqual([await status(), newest()], ['Rejected', 'Your photo verification was rejected.']);

  const target = await announce();
  await post(target);
  server.control.moveClock(3);
  server.control.reviewSelfie('maya', 'approved');
  assert.deepEqual([await status(), newest()], ['Approved', 'Your photo verification was approved.']);
  // Two selfies were sent, and the approved one has taken the place of the rejected one.
  assert.equal(inAlbum(server.world.photos, maya, 'verification').length, 1);
  assert.equal(maya.account.credits, credits);
  // The upload's id is also the photo's id, so jonas asks for a photo that exists and still gets
  // null.
  assert.equal((await server.as('jonas').ask(PHOTO, { uploadId: target.uploadId })).photo, null);
  await assert.rejects(announce(), /already sent/);
});
