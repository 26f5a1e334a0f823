// The ways that many flows and the bench take. When one of these screens changes, this is the place to follow.
import { mkdtemp, rm, truncate, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import type { ReadyAccount } from '../../server/world/account/accounts';
import { button, see, shown } from './looking';

/** Texts that show once the signed-out screen, the home screen's reels and the menu can be used. */
export const landmarks = { signedOut: "I'm already a member", home: 'Videos For you', menu: 'Log Out' };

/** Waits for one of the areas, whichever comes first. */
export const seeSignedIn = (page: Page) => page.waitForURL(/\/(home|discover|match|nearby|chats|menu)$/);

/** From an area's first screen through the drawer to the area with this title. */
export async function openArea(page: Page, title: string) {
  await button(page, 'Open navigation').tap();
  await page.getByRole('navigation').getByText(title, { exact: true }).tap();
}

/** From the first signed-in screen through the drawer to the menu. */
export async function openMenu(page: Page) {
  await openArea(page, 'Menu');
  await see(page, landmarks.menu);
}

/** From the signed-out screen through the terms to one of the ways in. */
export async function continueWith(page: Page, way: 'E-mail' | 'Google') {
  await shown(page, landmarks.signedOut).tap();
  await shown(page, `Continue with ${way}`).tap();
  await shown(page, 'Accept').tap();
}

/** From the signed-out screen to the sent login dialog. */
export async function sendCredentials(page: Page, username: string, password: string) {
  await continueWith(page, 'E-mail');
  await page.getByLabel('Email address or username').fill(username);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
}

/** From the signed-out screen to the menu. */
export async function signIn(page: Page, { username, password }: ReadyAccount) {
  await sendCredentials(page, username, password);
  await seeSignedIn(page);
  await openMenu(page);
}

/** From the menu to the member's own name. */
export const seeOwnName = (page: Page, { firstName, lastName }: ReadyAccount) =>
  see(page, new RegExp(`^${firstName} ${lastName}`));

/** From now on the guide is skipped whenever it opens by itself. */
export const skipTheGuide = (page: Page) =>
  page.addLocatorHandler(shown(page, 'Skip for now'), (link) => link.tap());

/** From the menu to the signed-out screen. Whoever signs in next is offered the guide: see `skipTheGuide`. */
export async function signOut(page: Page) {
  await shown(page, 'Log Out').tap();
  await shown(page, 'Confirm').tap();
  await see(page, landmarks.signedOut);
}

/** Presses the browser's back button, and waits until the app stands on its own entry again. */
export async function pressBack(page: Page) {
  await page.evaluate(
    () =>
      new Promise<void>((done) => {
        addEventListener('popstate', () => history.state === 'standing' && done());
        history.back();
      }),
  );
}

/** The app goes to the background and comes to the foreground again. */
export async function leaveAndReturn(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

/** In the photo dialog, picks a file with this content, or of so many empty bytes. */
export async function chooseImage(page: Page, name: string, content: Buffer | number) {
  // From the disk: Playwright would unpack a buffer on the page's own thread.
  const folder = await mkdtemp(join(tmpdir(), 'talvoren-'));
  page.once('close', () => rm(folder, { recursive: true }));
  const file = join(folder, name);
  await writeFile(file, typeof content === 'number' ? '' : content);
  if (typeof content === 'number') await truncate(file, content);

  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    shown(page, 'Image from library').tap(),
  ]);
  await chooser.setFiles(file);
}
