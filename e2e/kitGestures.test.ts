import assert from 'node:assert/strict';
import { flow } from './harness/flow';
import { noteAllDrawn, see } from './harness/looking';
import { swipe } from './harness/swipe';

const NO_WAY_BACK = 'Something has been messed up. Please close the app and try open it again.';

flow('a long pull refreshes, a short one does not', async ({ openApp }) => {
  const page = await openApp({ path: '/kit' });
  await see(page, 'Themes');
  const indicators = page.getByRole('progressbar');
  const atRest = await indicators.count();
  await swipe(page, 185, 245);
  assert.equal(await indicators.count(), atRest);
  await swipe(page, 185, 450);
  await see(page, 'Refreshed');
});

flow('only a downward fling on the header asks to go back', async ({ openApp }) => {
  const page = await openApp({ path: '/kit', jumps: true });
  await see(page, 'Themes');
  const wasDrawn = await noteAllDrawn(page);
  await swipe(page, 150, 10);
  assert.ok(!(await wasDrawn(NO_WAY_BACK)));
  // A fling must end within 800 ms of the page's timers, which a busy machine doesn't manage.
  await page.clock.pauseAt(Date.now() + 60_000);
  await swipe(page, 10, 150);
  await page.clock.resume();
  await see(page, NO_WAY_BACK);
});
