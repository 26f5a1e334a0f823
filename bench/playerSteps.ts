import { setTimeout as wait } from 'node:timers/promises';
import { swipe } from '../e2e/harness/swipe';
import { accounts } from '../server/world/account/accounts';
import type { App, Bench } from './bench';
import { settle } from './measures';

const SWIPES = 5;
const WATCHING = 3000;

/** Runs in the page: notes for each video how long after the finger's lifting it has its first frame. */
function timeFirstFrames() {
  const waits: number[] = [];
  let lifted = 0;
  document.addEventListener('touchend', () => (lifted = performance.now()), true);
  document.addEventListener(
    'playing',
    () => lifted && (waits.push(performance.now() - lifted), (lifted = 0)),
    true,
  );
  Object.assign(globalThis, { waits });
}

/** The mean of a few swipes. */
export async function timeToNextReel(bench: Bench, app: App) {
  const page = await bench.phoneWith(app, { as: accounts.maya.username });
  await page.goto('/reels');
  await page.locator('video').first().waitFor();
  await settle(page);
  await page.evaluate(timeFirstFrames);
  for (let swipes = 0; swipes < SWIPES; swipes++) {
    await swipe(page, 700, 200);
    await wait(WATCHING);
  }
  const waits = await page.evaluate<number[]>('waits');
  if (waits.length !== SWIPES) throw new Error(`${SWIPES} swipes brought ${waits.length} reels.`);
  return waits.reduce((sum, ms) => sum + ms) / SWIPES;
}
