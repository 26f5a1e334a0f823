import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { see, shown } from '../e2e/harness/looking';
import { longestTask, settle } from './measures';

const STEPS = ['Member', 'Block', 'Cancel', 'Close all'];
const ANIMATION_AND_REST = 1000;

async function middleOf(page: Page, text: string) {
  const box = await shown(page, text).boundingBox();
  if (!box) throw new Error(`"${text}" is not on the screen.`);
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
}

/** On the component page: a member's dialog, a confirmation above it, close one, close all. */
export async function longestTaskOfDialogs(page: Page) {
  await page.goto('/kit');
  await see(page, 'Member');
  await settle(page);

  let longest = 0;
  for (const step of STEPS) {
    // Searching the page is work in the page, so it stays outside the measurement.
    const point = await middleOf(page, step);
    const task = await longestTask(page, () =>
      page.touchscreen.tap(...point).then(() => wait(ANIMATION_AND_REST)),
    );
    longest = Math.max(longest, task);
  }
  return longest;
}
