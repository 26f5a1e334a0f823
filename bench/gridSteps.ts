import type { Page } from 'playwright-core';
import { accounts } from '../server/world/account/accounts';
import { memberNamed } from '../server/world/members';
import { candidates } from '../server/world/people/visibility';
import type { App, Bench } from './bench';
import { mainThreadTime, settle } from './measures';

const MEMBERS = 1500;
const ROW = 177;

/** Runs in the page: scrolls its list by so many pixels a frame, until it stands at `goal`. */
async function scroll([goal = 0, pace = 0]: number[]) {
  const list = [...document.querySelectorAll('div')].find(
    (box) => box.scrollHeight > 2 * innerHeight && /auto|scroll/.test(getComputedStyle(box).overflowY),
  );
  if (!list) throw new Error('There is no list to scroll.');
  while (Math.abs(goal - list.scrollTop) >= 1) {
    list.scrollTop += Math.max(-pace, Math.min(pace, goal - list.scrollTop));
    await new Promise(requestAnimationFrame);
  }
}

const scrollToRow = (page: Page, row: number, pace: number) => page.evaluate(scroll, [row * ROW, pace]);

/** Nearby with all of its pages loaded: a hundred rows, at the pace of a quick finger. */
export async function timeOfScrolling(bench: Bench, app: App) {
  const { username } = accounts.maya;
  const { world, control } = await bench.serverOf(app);
  control.addMembers(username, MEMBERS - candidates(world, memberNamed(world, username)).length, 'Leo');
  const page = await bench.phoneWith(app, { as: username });
  await page.goto('/nearby');
  await page.locator('img[src^="http"]').nth(8).waitFor();

  const lastInView = MEMBERS / 3 - 10;
  await scrollToRow(page, lastInView, 20 * ROW);
  await settle(page);
  return mainThreadTime(page, () => scrollToRow(page, lastInView - 100, 60));
}

/** The home screen's reels, from the top into their second page, at the same pace. */
export async function timeOfScrollingHome(bench: Bench, app: App) {
  const page = await bench.phoneWith(app, { as: accounts.maya.username });
  await page.goto('/home');
  await page.getByTestId('reels-grid').locator('img[src^="http"]').nth(5).waitFor();
  await settle(page);
  return mainThreadTime(page, () => page.evaluate(scroll, [7200, 60]));
}
