import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { flow } from './harness/flow';
import { eventually, see, seeNo } from './harness/looking';
import { drag } from './harness/swipe';

/** From one end of a slider to just past the other. */
const TRACK = 305;

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).tap();

async function centreOf(target: Locator) {
  const box = await target.boundingBox();
  assert.ok(box);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

async function slide(page: Page, thumb: string, pixels: number) {
  const slider = page.getByRole('slider', { name: thumb });
  // Waits until the screen stands still.
  await slider.tap();
  const from = await centreOf(slider);
  await drag(page, from, { ...from, x: from.x + pixels });
}

async function scrollTo(page: Page, text: string) {
  await page.mouse.move(200, 500);
  await eventually(async () => {
    await page.mouse.wheel(0, 3000);
    const box = await page.getByText(text, { exact: true }).boundingBox({ timeout: 200 });
    assert.ok(box && box.y < 800);
  });
}

flow('the sliders follow a finger, and nearby follows the filter to its end', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: '/nearby' });
  await press(page, 'Filter');
  await slide(page, 'Age: Maximum', -TRACK);
  await see(page, '18 - 18');
  await slide(page, 'Age: Maximum', TRACK);
  await see(page, '18 - 65+');
  await slide(page, 'Distance', -TRACK);
  await see(page, '5 km');
  for (let step = 0; step < 4; step++)
    await page.getByRole('slider', { name: 'Distance' }).press('ArrowRight');
  await press(page, 'Save');
  await seeNo(page, 'People Filter');
  await scrollTo(page, 'No more people to show within the max distance');
  await see(page, '25 km');

  await press(page, 'Filter');
  await press(page, 'Clear');
  await press(page, 'Save');
  await seeNo(page, 'People Filter');
  await scrollTo(page, 'No more people to show');
  await see(page, /^\d{3,} km$/);
});
