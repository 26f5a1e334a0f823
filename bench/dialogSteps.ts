import type { Page } from 'playwright-core';
import { see, shown } from '../e2e/harness/looking';
import { longestTask, settle, tapOn } from './measures';

const STEPS = ['Member', 'Block', 'Cancel', 'Close all'];

/** On the component page: a member's dialog, a confirmation above it, close one, close all. */
export async function longestTaskOfDialogs(page: Page) {
  await page.goto('/kit');
  await see(page, 'Member');
  await settle(page);

  let longest = 0;
  for (const step of STEPS) {
    const task = await longestTask(page, await tapOn(shown(page, step)));
    longest = Math.max(longest, task);
  }
  return longest;
}
