import { accounts } from '../server/world/account/accounts';
import type { App, Bench } from './bench';
import { longestTask, settle, tapOn } from './measures';

/** The record comes, and the last button has bounced in. */
const CARD_REST = 3000;

/** In the deck: from the tap on the shown member's name until their card has come to rest. */
export async function longestTaskOfCard(bench: Bench, app: App) {
  (await bench.serverOf(app)).control.setAds('off');
  const storage = { 'onboarding-storage': { showMatchHelp: false } };
  const page = await bench.phoneWith(app, { as: accounts.maya.username, storage });
  await page.goto('/match');
  const name = page.getByTestId('shown-card').getByRole('button', { name: /, \d\d/ });
  await name.waitFor();
  await settle(page);

  const task = await longestTask(page, await tapOn(name, CARD_REST));
  if (!(await page.getByRole('dialog').isVisible())) throw new Error('No card was opened.');
  return task;
}
