import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openedSessions } from '../server/world/account/sessions';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';

const WARNING = 'Enable push notifications';

/** Notes the title of each notification that the browser has taken on. */
const noteNotifications = (page: Page) =>
  page.evaluate(`{
    globalThis.notified = [];
    globalThis.Notification = new Proxy(Notification, {
      construct(Real, details) {
        const made = new Real(...details);
        made.addEventListener('show', () => notified.push(made.title));
        return made;
      },
    });
  }`);

flow('push is refused, then enabled and delivered, then withdrawn', async ({ standIn, openApp }) => {
  const page = await openApp({ as: 'maya' });
  const serverToken = () => openedSessions(standIn.world)[0]?.expoPushToken;
  await shown(page, WARNING).tap();
  await shown(page, 'Enable notifications').tap();
  await see(page, 'Failed to enable push notifications. Please try again later.');

  await page.context().grantPermissions(['notifications']);
  await shown(page, 'Enable notifications').tap();
  await see(page, 'Push notifications enabled!');
  await see(page, 'Log Out');
  await seeNo(page, WARNING);

  await noteNotifications(page);
  standIn.control.notify('maya', 'Good news', 'A gift is waiting for you.');
  await eventually(async () => assert.deepEqual(await page.evaluate('notified'), ['Good news']));

  assert.ok(serverToken());
  await page.context().clearPermissions();
  await page.context().grantPermissions([]);
  await page.reload();
  await see(page, WARNING);
  await eventually(() => assert.equal(serverToken(), null));
});
