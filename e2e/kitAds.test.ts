import assert from 'node:assert/strict';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';

flow(
  'the consent form is asked once, and the back button closes an ad but not the dialog below',
  async (walk) => {
    const { control, world } = walk.standIn;
    control.setConsentForm('required');
    control.lagAds(0);
    const page = await walk.openApp({ path: '/kit' });
    await shown(page, 'Consent step').tap();
    await shown(page, 'Consent').tap();
    await see(page, 'The consent step has ended');
    await eventually(() => assert.equal(world.testAds.served, 1));

    await page.reload();
    const loaded = page.waitForResponse(/\/ads\/load\b/);
    await shown(page, 'Consent step').tap();
    await (await loaded).finished();
    await see(page, 'The consent step has ended');

    await shown(page, 'Over a dialog').tap();
    await see(page, 'Test interstitial');
    await page.goBack();
    await seeNo(page, 'Test interstitial');
    await shown(page, 'Block').tap();
    await see(page, 'Block Maya?');
  },
);
