/*
 * Accounts are linked from maya's integrations screen through popup windows: one is abandoned, one
 * grants access, and one links Google again after it was unlinked. The recorded requests and
 * another member's view of her card confirm the outcome.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { see, shown } from './harness/looking';
import { viewPath } from './harness/views';

async function windowOf(page: Page, item: string) {
  // The wait must begin before the tap, or a window that opens at once would be missed.
  const [popup] = await Promise.all([page.waitForEvent('popup'), shown(page, item).tap()]);
  return popup;
}

// The window is gone before a tap would be reported as done.
const choose = (popup: Page, choice: string) => shown(popup, choice).dispatchEvent('click');

flow('accounts are linked in windows of their own, and show on the card', async ({ openApp, standIn }) => {
  const page = await openApp({ as: 'maya', path: viewPath('IntegrationsScreen') });
  await see(page, 'Google connected');

  const abandoned = await windowOf(page, 'Connect TikTok');
  await see(abandoned, 'Link TikTok');
  // Escape goes to the page that opened the window, and the window is expected to close with it.
  await Promise.all([abandoned.waitForEvent('close'), page.keyboard.press('Escape')]);

  await choose(await windowOf(page, 'Connect TikTok'), 'Grant access');
  await see(page, 'TikTok connected');
  // One request for two windows: the abandoned one sent nothing.
  assert.equal(standIn.control.requests.filter(({ field }) => field === 'connectTiktok').length, 1);

  // Tapping a connected account and confirming unlinks it, which brings back the button to
  // connect.
  await shown(page, 'Google connected').tap();
  await shown(page, 'Confirm').tap();
  await choose(await windowOf(page, 'Connect Google'), 'Known account');
  await see(page, 'Google connected');

  const jonas = await openApp({ as: 'jonas', path: viewPath('UserModal', { username: 'maya' }) });
  await see(jonas, 'Tiktok');
});
