/*
 * Tests what members do with their own profile: voice prompts, generated descriptions, and the
 * match score. An upload takes two steps, as in the app: `announce` asks for a target, and `post`
 * sends the file there with the fields that the target names.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { AI_PROFILE_DESCRIPTION } from '../../../src/api/ai';
import { Ai_Mode } from '../../../src/api/enums';
import { MATCH } from '../../../src/api/main/matching';
import {
  DELETE_VOICE_PROMPT,
  ME_PHOTOS,
  ME_VOICE_PROMPTS,
  SET_PROFILE_IMAGE,
  UPLOAD_VOICE_PROMPT,
} from '../../../src/api/main/uploads';
import type { UploadTarget } from '../../../src/api/types';
import { DESCRIPTION_PATTERN } from '../../../src/features/profile/editor/rules';
import { serverForTests } from '../../testKit';

const server = serverForTests();

/**
 * `contentLength` has to fit the file that `post` sends: "voice" is 5 bytes long.
 */
const args = { contentType: 'audio/mp4', contentLength: '5', fileName: 'a.mp4', promptText: 'Home to me is' };
const announce = async () => (await server.as('maya').ask(UPLOAD_VOICE_PROMPT, { args })).uploadVoicePrompt;

async function post({ uploadPostInfo: { postUrl, fields } }: UploadTarget) {
  const body = new FormData();
  for (const { key, value } of fields) body.append(key, value);
  body.append('file', new Blob(['voice'], { type: args.contentType }));
  return (await fetch(postUrl, { method: 'POST', body })).status;
}

test('a member has five voice prompts at most, also with a target from before', async () => {
  // This target is handed out while there is still room and used only after five others. So the
  // limit has to hold at the upload as well, not just when a target is asked for.
  const early = await announce();
  for (let count = 0; count < 5; count++) assert.equal(await post(await announce()), 204);
  await assert.rejects(announce(), /Max 5/);
  assert.equal(await post(early), 409);
});

test('only its owner deletes a voice prompt, and its file goes with it', async () => {
  await post(await announce());
  const [prompt] = (await server.as('maya').ask(ME_VOICE_PROMPTS)).meVoicePrompts ?? [];
  assert.ok(prompt);
  const { uploadId, url } = prompt;
  await assert.rejects(server.as('jonas').ask(DELETE_VOICE_PROMPT, { uploadId }), /not one of your/);
  // The file is still there after Jonas's refused attempt.
  assert.equal(await (await fetch(url)).text(), 'voice');

  await server.as('maya').ask(DELETE_VOICE_PROMPT, { uploadId });
  assert.equal((await fetch(url)).status, 404);
});

test('every description is another, names interests, and would pass the editor', async () => {
  // Set by hand, so that the texts can be searched for a known interest: `ICE_CREAM` has to appear
  // as "ice cream".
  server.member('maya').profile.interests = ['ICE_CREAM', 'TEA', 'CATS'];
  const texts = new Set<string>();
  // Each mode is asked for three times, so texts must differ within a mode as well as between
  // modes.
  const modes = Object.values(Ai_Mode).flatMap((mode) => [mode, mode, mode]);
  for (const mode of modes) {
    const text = (await server.as('maya').ask(AI_PROFILE_DESCRIPTION, { mode })).aiProfileDescription ?? '';
    assert.match(text, new RegExp(DESCRIPTION_PATTERN));
    assert.match(text, /ice cream/);
    texts.add(text);
  }
  // The set drops duplicates, so its size equals the number of requests only if no text came
  // twice.
  assert.equal(texts.size, modes.length);
});

test('votes move the match score between 0 and 10', async () => {
  const maya = server.member('maya');
  // Starts without votes, so that earlier ones have no part in the score.
  server.world.votes = [];
  for (const [from, value, to] of [
    [7, true, 8],
    [8, true, 8],
    [8, false, 7],
    [10, true, 10],
    [0, false, 0],
  ] as const) {
    // Set anew for each row, so that no row builds on the last one's score. A yes takes 7 to 8 and
    // a no takes 8 to 7, while 10 and 0 stay put at the ends.
    maya.matchScore = from;
    await server.as('jonas').ask(MATCH, { userId: maya._id, value });
    assert.equal(maya.matchScore, to);
  }
});

test('only another profile photo sets the match score back to 5', async () => {
  const maya = server.member('maya');
  const scores = [];
  for (const { uploadId } of (await server.as('maya').ask(ME_PHOTOS)).mePhotos.slice(0, 2)) {
    await server.as('maya').ask(SET_PROFILE_IMAGE, { uploadId });
    scores.push(maya.matchScore);
  }
  // The first photo is her profile photo already and leaves the score at 7; the second is a real
  // change and brings 5.
  assert.deepEqual(scores, [7, 5]);
});
