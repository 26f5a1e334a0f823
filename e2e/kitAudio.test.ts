import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually, see, shown } from './harness/looking';
import { viewPath } from './harness/views';

/** Notes every microphone that the page opens and every file that it writes. */
const watchRecording = (page: Page) =>
  page.evaluateHandle(() => {
    const seen = { tracks: new Array<MediaStreamTrack>(), files: new Array<string>() };
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      seen.tracks.push(...stream.getTracks());
      return stream;
    };
    const name = URL.createObjectURL.bind(URL);
    URL.createObjectURL = (file) => {
      const uri = name(file);
      seen.files.push(uri);
      return uri;
    };
    return seen;
  });

flow('a voice message is recorded, heard back and handed over as MPEG-4', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: viewPath('AudioModal') });
  const seen = await watchRecording(page);
  await shown(page, 'Tap to Record').tap();
  await see(page, 'Recording...');
  // A microphone runs on the real clock.
  await page.waitForTimeout(2500);
  await shown(page, 'Tap to stop').tap();
  await see(page, /^[1-9]\d?s$/);

  await page.getByRole('button', { name: 'Play' }).tap();
  await page.getByRole('button', { name: 'Stop', exact: true }).waitFor();
  await page.getByRole('button', { name: 'Play' }).waitFor();
  await shown(page, 'Send').tap();
  await see(page, /^Got a clip of \d+ bytes/);

  const kind = await seen.evaluate(async ({ files }) => {
    const file = await (await fetch(files.at(-1) ?? '')).blob();
    return [file.type.split(';')[0], await file.slice(4, 8).text()];
  });
  assert.deepEqual(kind, ['audio/mp4', 'ftyp']);
  assert.deepEqual(await seen.evaluate(({ tracks }) => tracks.map((track) => track.readyState)), ['ended']);
});

flow('closing the dialog in mid recording frees the microphone', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: viewPath('AudioModal') });
  const seen = await watchRecording(page);
  const microphones = () => seen.evaluate(({ tracks }) => tracks.map((track) => track.readyState));
  await shown(page, 'Tap to Record').tap();
  await see(page, 'Recording...');
  assert.deepEqual(await microphones(), ['live']);

  await page.keyboard.press('Escape');
  await eventually(async () => assert.deepEqual(await microphones(), ['ended']));
});
