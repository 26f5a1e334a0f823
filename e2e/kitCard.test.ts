/*
 * Two browser flows open valentin's card as maya and drive it by touch. The first follows the map
 * from its absence, through its arrival once its place is scrolled near, to a swipe that starts on
 * it; then it opens and leaves a dialog and compares the card's scroll place. The second wraps the
 * page's `play` before any sound starts, then pulls down twice, once with the card scrolled and
 * once from its top. Places are measured in whole pixels, as the top of a known text.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';
import { swipe } from './harness/swipe';
import { viewPath } from './harness/views';

const valentin = { as: 'maya', path: viewPath('UserModal', { username: 'valentin' }) };
const NAME = /^Valentin Berg/;
/** A dialog has then come to rest, and takes touches. */
const ENTRANCE = 700;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

async function topOf(page: Page, text: string) {
  // Without a box this is NaN, which is not less than any number, so the scroll check cannot pass
  // on a title that has gone.
  return Math.round((await shown(page, text).boundingBox())?.y ?? NaN);
}

/** Keeps every sound that is told to play, as `sounds`. */
function noteSounds() {
  const sounds: HTMLMediaElement[] = [];
  // The browser's own method is kept before it is replaced; the wrapper would otherwise call
  // itself without end.
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    // Else it could fall silent by reaching its end.
    this.loop = true;
    sounds.push(this);
    return play.call(this);
  };
  // The function runs inside the page, so a global is the way for later calls to find the list.
  Object.assign(globalThis, { sounds });
}

flow(
  'the card loads its map late, scrolls over it, and keeps its place under a dialog',
  async ({ openApp }) => {
    const page = await openApp(valentin);
    await see(page, 'Travel plans');
    // A trial tap waits until the button could be tapped but does not tap it, so the count of zero
    // below is taken on a card that is ready.
    await button(page, 'Yes').tap({ trial: true });
    assert.equal(await button(page, 'Open map').count(), 0);

    await shown(page, 'Location').evaluate((title) => title.scrollIntoView({ block: 'center' }));
    await button(page, 'Open map').waitFor();
    await seeNo(page, 'More');
    const before = await topOf(page, 'Location');
    // The swipe has to begin on the map itself: with the title at 400 it runs from 510 up to 470.
    const onMap = before + 110;
    await swipe(page, onMap, onMap - 40);
    await eventually(async () => assert.ok((await topOf(page, 'Location')) < before));

    const plan = shown(page, /^Lisbon/);
    await plan.tap({ trial: true });
    await page.waitForTimeout(ENTRANCE);
    // All scrolling must be done before the place is measured, or the tap's own scrolling would
    // shift it and the comparison would fail.
    await plan.scrollIntoViewIfNeeded();
    const place = await topOf(page, 'Travel plans');
    await plan.tap();
    await button(page, 'Zoom in').waitFor();
    await page.keyboard.press('Escape');
    await button(page, 'Zoom in').waitFor({ state: 'hidden' });
    await eventually(async () => assert.equal(await topOf(page, 'Travel plans'), place));
  },
);

flow(
  'a pull closes the card only from its top, and a voice prompt falls silent with it',
  async ({ openApp }) => {
    const page = await openApp(valentin);
    // The expression is a string because `sounds` exists only in the page and is unknown to
    // TypeScript here.
    const playing = () => page.evaluate<boolean>('sounds.some(({ paused }) => !paused)');
    await page.evaluate(noteSounds);
    await button(page, 'Play').tap();
    await eventually(async () => assert.ok(await playing()));

    // The card is scrolled down at this point, so this pull of 150 pixels must leave it open.
    await swipe(page, 300, 450);
    // A closing dialog takes no more touches.
    await button(page, 'Stop').tap({ trial: true });

    // Bringing the first picture into view takes the card back to its top, where the same pull
    // closes it.
    await page.getByRole('dialog').locator('img').first().scrollIntoViewIfNeeded();
    await see(page, 'More');
    await swipe(page, 300, 450);
    await seeNo(page, NAME);
    await eventually(async () => assert.ok(!(await playing())));
  },
);
