import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { StandIn } from '../server/standIn';
import { flow, type Walk } from './harness/flow';
import { eventually, see, shown } from './harness/looking';

const map = (page: Page) => page.getByRole('group', { name: 'Map' });
const savedPlace = ({ world }: StandIn) => world.members.at(-1)?.profile.location;

async function joinUpToLocation({ openApp }: Walk) {
  const page = await openApp();
  const way = ['Join Talvoren Now!', 'Accept', 'Woman', 'Continue', 'This is correct', 'Men', 'Continue'];
  for (const text of way) await shown(page, text).tap();
  await map(page).getByText('Tokyo').waitFor();
  return page;
}

/** Where a town's name is drawn, once the map stands still. */
async function spotOf(page: Page, town: string) {
  const name = map(page).getByText(town, { exact: true });
  return eventually(async () => {
    const before = await name.boundingBox();
    await page.waitForTimeout(300);
    assert.deepEqual(await name.boundingBox(), before);
    assert.ok(before);
    return { x: before.x + before.width / 2, y: before.y + before.height / 2 };
  });
}

flow('a tap on open sea is refused, and the last good place is what is saved', async (walk) => {
  const page = await joinUpToLocation(walk);
  await shown(page, 'Use my current location').tap();
  await see(page, 'Berlin, Germany');

  // The map is dragged until the Baltic Sea is in view, which takes no place.
  const berlin = await spotOf(page, 'Berlin');
  await page.mouse.move(berlin.x, berlin.y - 80);
  await page.mouse.down();
  await page.mouse.move(berlin.x, berlin.y + 120, { steps: 10 });
  await page.mouse.up();
  const rostock = await spotOf(page, 'Rostock');
  await see(page, 'Berlin, Germany');
  await page.touchscreen.tap(rostock.x, rostock.y);
  await see(page, 'Rostock, Germany');

  await page.touchscreen.tap(rostock.x + 150, rostock.y - 60);
  await see(page, 'Failed to get location from coordinates.');
  await shown(page, 'Continue').tap();

  await eventually(() => assert.equal(savedPlace(walk.standIn)?.city, 'Rostock'));
  const [longitude = 0, latitude = 0] = savedPlace(walk.standIn)?.geo?.coordinates ?? [];
  assert.ok(Math.hypot(longitude - 12.1, latitude - 54.09) < 0.2, `${longitude} ${latitude} is not Rostock`);
});

flow('a place is searched, picked and sent by keyboard alone', async (walk) => {
  const page = await joinUpToLocation(walk);
  await tabTo(page, 'Where are you now? (In English only)');
  await page.keyboard.type('lisb');
  await page.getByRole('button', { name: /^Lisbon/ }).waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await see(page, 'Lisbon, Portugal');

  await tabTo(page, 'Continue');
  await page.keyboard.press('Enter');
  await eventually(() => assert.equal(savedPlace(walk.standIn)?.city, 'Lisbon'));
});

const tabTo = (page: Page, label: string) =>
  eventually(async () => {
    await page.keyboard.press('Tab');
    const name = await page.evaluate(
      () => document.activeElement?.ariaLabel ?? document.activeElement?.textContent,
    );
    assert.equal(name, label);
  });
