import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually, shown } from './harness/looking';
import { openMenu, seeSignedIn } from './harness/walks';

async function openInterfaceSettings(page: Page) {
  await page.getByRole('button', { name: 'Settings' }).tap();
  await shown(page, 'User Interface').tap();
}

const seeTextColor = (page: Page, text: string, color: string) =>
  eventually(async () =>
    assert.equal(await shown(page, text).evaluate((view) => getComputedStyle(view).color), color),
  );

flow('the theme and the navigation type change at once, and stay over a reload', async ({ openApp }) => {
  const page = await openApp({ as: 'maya' });
  const tabBar = page.getByRole('tablist');
  const drawerSwitch = page.getByRole('switch', { name: 'Drawer navigation' });

  await openInterfaceSettings(page);
  await seeTextColor(page, 'Yellow', 'rgb(255, 255, 255)');
  await shown(page, 'Yellow').tap();
  await seeTextColor(page, 'Yellow', 'rgb(34, 40, 49)');

  assert.ok(!(await tabBar.isVisible()));
  await drawerSwitch.tap();
  await tabBar.waitFor();
  await seeSignedIn(page);

  await page.goto('/menu');
  await tabBar.waitFor();
  await openInterfaceSettings(page);
  await seeTextColor(page, 'Yellow', 'rgb(34, 40, 49)');
  assert.ok(await page.getByRole('radio', { name: 'Yellow' }).isChecked());

  await drawerSwitch.tap();
  await tabBar.waitFor({ state: 'hidden' });
  await openMenu(page);
});
