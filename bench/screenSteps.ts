import type { Page } from 'playwright-core';
import { mainThreadTime, settle, tapOn } from './measures';

/** In the menu: from the tap on an entry until its screen has come to rest. */
export async function timeOfOpening(page: Page, entry: string) {
  await page.goto('/menu');
  const button = page.getByRole('button', { name: entry, exact: true });
  await button.waitFor();
  await settle(page);

  const time = await mainThreadTime(page, await tapOn(button));
  if (await button.isVisible()) throw new Error(`"${entry}" opened nothing.`);
  return time;
}
