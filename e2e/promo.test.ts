import assert from 'node:assert/strict';
import { before } from 'node:test';
import { codeFilmFlag } from './harness/codeFilm';
import { browserFlags, flow } from './harness/flow';
import { noteAllDrawn, see, seeNo, shown } from './harness/looking';
import { landmarks, seeSignedIn } from './harness/walks';

before(async () => void browserFlags.push(await codeFilmFlag('talvoren://promo/WELCOME')));

for (const navigationType of ['tabs', 'drawer']) {
  flow(`a promo link fills the field, and closing lands in the ${navigationType}`, async ({ openApp }) => {
    const page = await openApp({
      as: 'maya',
      path: '/control',
      storage: { 'ui-storage': { navigationType } },
    });
    const wasDrawn = await noteAllDrawn(page);
    await page.goto('/promo/SUMMER');
    assert.equal(await page.getByLabel('Type promotion code here').inputValue(), 'SUMMER');
    assert.ok(!(await wasDrawn(landmarks.signedOut)), 'the signed-out screen flashed');

    await shown(page, 'Submit promo code').tap();
    await see(page, 'Promo code successfully applied! You received 100 credits.');

    await page.getByRole('button', { name: 'Close' }).tap();
    await seeNo(page, 'Promotion Codes');
    await seeSignedIn(page);
    assert.equal(await page.getByRole('tablist').isVisible(), navigationType === 'tabs');
  });
}

flow('the camera reads a promo code into the field', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: '/promo/SUMMER' });
  await page.getByRole('button', { name: 'Camera' }).tap();
  await see(page, 'Scanned promo code: WELCOME');
  assert.equal(await page.getByLabel('Type promotion code here').inputValue(), 'WELCOME');
});
