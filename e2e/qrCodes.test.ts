import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { memberNamed } from '../server/world/members';
import { flow } from './harness/flow';
import { shown } from './harness/looking';

/** The name of the shared picture, and what the decoder of the app's scanner reads in it. */
async function shareAndRead(page: Page) {
  const [download] = await Promise.all([page.waitForEvent('download'), shown(page, 'Share QR code').tap()]);
  const codes = await readBarcodes(await readFile(await download.path()));
  return [download.suggestedFilename(), codes[0]?.text];
}

flow('both QR codes, saved in the dark theme, read as their links', async ({ openApp, standIn }) => {
  const wasm = await readFile(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  const { _id } = memberNamed(standIn.world, 'maya');
  const page = await openApp({ as: 'maya', storage: { 'auth-storage': { theme: 'dark' } } });

  await shown(page, 'Your QR Code').tap();
  assert.deepEqual(await shareAndRead(page), [
    'maya-qrcode.png',
    `https://talvoren.example/deep-link/chat/${_id}`,
  ]);

  await page.getByRole('button', { name: 'Close' }).tap();
  for (const text of ['Free', 'Invite Friends', 'Share QR Code']) await shown(page, text).tap();
  assert.deepEqual(await shareAndRead(page), [
    'maya-qrcode.png',
    `https://talvoren.example/login?invite=${_id}`,
  ]);
});
