/*
 * The flows cover the back button, the address, the drawer, keyboard focus, the offline bar and a
 * list that is left in mid-scroll. Those about history begin on a page outside the app, so that
 * going back has somewhere to lead once nothing is left to close. They close one layer at a time
 * and wait for it to go before the next step back. The offline flows are built from a table, and
 * compare boxes on a screen 844 pixels high.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { memberNamed } from '../server/world/members';
import { flow } from './harness/flow';
import { button, eventually, see, seeNo, shown } from './harness/looking';
import { landmarks, pressBack, seeSignedIn } from './harness/walks';

const ELSEWHERE = '/control';
const OFFLINE = 'No Internet Connection';

/**
 * The expected path is completed from the page's own origin and compared as a whole, so a leftover
 * query or hash fails.
 */
const seeAddress = (page: Page, address: string) =>
  eventually(() => assert.equal(page.url(), new URL(address, page.url()).href));

async function backLeavesTheSite(page: Page) {
  await page.evaluate(() => history.back());
  await seeAddress(page, ELSEWHERE);
}

flow(
  'back closes the top dialog, the drawer and the top screen, then leaves the site',
  async ({ openApp }) => {
    const page = await openApp({ as: 'maya', path: ELSEWHERE });
    await page.goto('/menu');
    await shown(page, 'Log Out').tap();
    await page.getByRole('dialog').waitFor();
    await pressBack(page);
    // The dialog must be out of the document before the next step, or the next back could still be
    // meant for it.
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    await button(page, 'Open navigation').tap();
    await button(page, 'Menu').waitFor();
    await pressBack(page);

    await button(page, 'Settings').tap();
    await shown(page, 'User Interface').tap();
    await see(page, 'Yellow');
    await pressBack(page);
    await seeNo(page, 'Yellow');
    await pressBack(page);
    await see(page, 'Log Out');
    // The address is the one the app was entered with, although screens were opened and closed in
    // between.
    await seeAddress(page, '/menu');

    // A new visit from outside gives the history a known entry just behind the app, which a single
    // step back must reach.
    await page.goto(ELSEWHERE);
    await page.goto('/');
    await seeSignedIn(page);
    await backLeavesTheSite(page);
  },
);

flow(
  'the address keeps a link and nothing else, and back closes it also after a reload',
  async ({ openApp }) => {
    const page = await openApp({ as: 'maya', path: ELSEWHERE });
    // The path names the link and has to stay; the query and the hash have to go.
    await page.goto('/promo/SUMMER?token=secret#more');
    await seeAddress(page, '/promo/SUMMER');
    // After the reload the screen can come only from the address or from what was stored, not from
    // memory.
    await page.reload();
    await see(page, 'Promotion Codes');
    // A hash typed by hand adds a step to the history. It must vanish from the address and must
    // not cost an extra back below.
    await page.evaluate(() => void (location.hash = 'typed'));
    await seeAddress(page, '/promo/SUMMER');

    await pressBack(page);
    await seeSignedIn(page);
    assert.doesNotMatch(page.url(), /promo/);
    await backLeavesTheSite(page);
  },
);

flow('after a sign-out nothing of the member lies behind the back button', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: ELSEWHERE });
  await page.goto('/menu');
  await shown(page, 'Log Out').tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).tap();
  await see(page, landmarks.signedOut);
  // The wait keeps the closing dialog from taking part in the steps back that follow.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await seeAddress(page, '/');
  // One step must lead out, so no screen of the signed-in member may remain in between.
  await backLeavesTheSite(page);
});

flow('a double tap beside the drawer closes it, and presses nothing behind it', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: '/menu', hurried: true });
  await button(page, 'Open navigation').tap();
  // More than one button may carry this name; the ground beside the drawer is the last of them.
  const ground = button(page, 'Close').last();
  await ground.tap({ position: { x: 340, y: 440 } });
  await ground.waitFor({ state: 'hidden' });
  // This tap goes to a bare point on the screen, so it hits whatever lies there, as the second
  // half of a double tap would.
  await page.touchscreen.tap(340, 440);
  // It can be reached only while nothing covers the menu.
  await button(page, 'Settings').press('Enter');
  await see(page, 'User Interface');
});

flow('the keyboard reaches neither a covered screen nor the closed drawer', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: '/menu' });
  await button(page, 'Settings').tap();
  await see(page, 'User Interface');

  // Names are gathered over all presses, with the label taken before the text, and an element
  // without either counts as empty.
  const reached = new Set<string>();
  for (let presses = 0; presses < 20; presses++) {
    await page.keyboard.press('Tab');
    reached.add(
      await page.evaluate(
        () => document.activeElement?.ariaLabel ?? document.activeElement?.textContent ?? '',
      ),
    );
  }
  // This shows that tabbing did reach the open screen; without it, the empty list below could pass
  // with focus going nowhere.
  assert.ok(reached.has('Go back'));
  assert.deepEqual(
    ['Open navigation', 'Log Out', 'Close', 'Menu'].filter((name) => reached.has(name)),
    [],
  );
});

const card = (page: Page) => page.getByTestId('shown-card');
const sendButton = (page: Page) => button(page, 'Send a thumbs up');

// Each row gives the distance that the bar keeps from the bottom, and the lowest thing on that
// screen, which the bar must not cover.
for (const [navigationType, place, gap, path, lowest] of [
  ['tabs', 'just above the tab bar', 80, '/match', card],
  ['tabs', 'at the very bottom of a chat', 0, '/chat/', sendButton],
  ['drawer', 'at the very bottom', 0, '/match', card],
] as const) {
  flow(`offline, the red bar stands ${place} and covers nothing`, async (walk) => {
    // A chat is addressed by its partner's id, which is read from the world; the other paths are
    // complete without one.
    const partner = path === '/chat/' ? memberNamed(walk.standIn.world, 'jonas')._id : '';
    const storage = { 'ui-storage': { navigationType } };
    const page = await walk.openApp({ as: 'maya', path: path + partner, storage });
    await lowest(page).waitFor();

    await page.context().setOffline(true);
    const bar = page.getByRole('alert').filter({ hasText: OFFLINE });
    // The bar is 60 pixels high, so its top is at 844 - 60 - 80 = 704 above the tabs and at 784
    // without them.
    await eventually(async () => assert.equal((await bar.boundingBox())?.y, 844 - 60 - gap));
    await eventually(async () => {
      const { y = 0, height = 0 } = (await lowest(page).boundingBox()) ?? {};
      // The lower edge has to end at or above the bar: 560 + 140 = 700 fits above 704. A missing
      // box counts as height 0 and fails.
      assert.ok(height > 0 && y + height <= 844 - 60 - gap);
    });
    await page.context().setOffline(false);
    // The bar must also leave when the connection is back.
    await seeNo(page, OFFLINE);
  });
}

/** Runs in the page: leaves it by its first card while the list has not yet heard that it was scrolled. */
function scrollAndLeave(offset: number) {
  const card = document.querySelector<HTMLElement>('[data-testid=discover-card] [role=button]');
  // The offset is set on every box around the card, so the code need not know which one scrolls;
  // the others cannot go further than their content. The click follows in the same task, before
  // any scroll event is sent.
  for (let box = card?.parentElement; box; box = box.parentElement) box.scrollTop = offset;
  card?.click();
}

flow('a list that is covered in mid-scroll has drawn its rows on return', async ({ openApp }) => {
  const page = await openApp({ as: 'maya', path: '/discover' });
  await see(page, 'Snap Flirt');
  await page.evaluate(scrollAndLeave, 1500);
  // The first rows must be gone before going back, so that the list was really covered.
  await seeNo(page, 'Snap Flirt');
  await pressBack(page);
  // This row belongs to the part scrolled to, so it shows only if the list draws for its new
  // offset and not for the top.
  await see(page, 'Visitors');
});
