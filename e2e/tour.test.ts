/*
 * Walks a page through the app twice, navigating once by the drawer and once by the tabs, and
 * checks that opening its entries logs no errors and leaves no extra polls or playing videos
 * behind. The menu's polls are noted first as a baseline. Three areas are then visited, the
 * entries of Discover and the menu are opened and left one after another, and the polls are noted
 * again for comparison. `watch` keeps the errors and outstanding requests of the page, and its
 * `settle` is awaited after each move so that no step judges a half-loaded screen.
 */
import assert from 'node:assert/strict';
import type { Locator, Page, Request } from 'playwright-core';
import { MINUTE } from '../server/world/clock';
import { flow } from './harness/flow';
import { eventually, see, shown } from './harness/looking';
import { playingVideos } from './harness/media';
import { landmarks, openArea, pressBack } from './harness/walks';

type Area = { title: string; path: string };

const areas = {
  home: { title: 'Videos', path: '/home' },
  match: { title: 'Like', path: '/match' },
  chats: { title: 'Chats', path: '/chats' },
  discover: { title: 'Discover', path: '/discover' },
  menu: { title: 'Menu', path: '/menu' },
};

const waysToAreas = {
  drawer: openArea,
  tabs: (page: Page, title: string) => page.getByRole('tab', { name: title }).tap(),
};

/** Neither the drawer's handle nor the app's banner, which changes by chance and may lead to the store. */
const NO_ENTRY = '[aria-label="Open navigation"], [data-testid=app-banner] *';
const FEWEST_ENTRIES = 19;
/** Logged as the app starts, sooner or later: a phone of the flows allows no notifications. */
const NOT_ALLOWED = 'notifications are not allowed';
/** Longer than any poll waits. */
const POLL_PAUSE = 5 * MINUTE;

const pathOf = (page: Page) => new URL(page.url()).pathname;
const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

/** Notes the page's errors, and what it still waits for. */
function watch(page: Page) {
  const errors: string[] = [];
  const underWay = new Set<Request>();
  page.on('console', (line) => {
    if (line.type() !== 'error' || line.text().includes(NOT_ALLOWED)) return;
    errors.push(`${line.text()} ${line.location().url}`);
  });
  page.on('request', (request) => {
    // Scripts and POSTs alone are counted, so a picture or video that is still loading doesn't
    // hold `settle` back.
    if (request.resourceType() === 'script' || request.method() === 'POST') underWay.add(request);
  });
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));

  /** Waits until code and answers have arrived, and are drawn. */
  const settle = () =>
    eventually(async () => {
      // The set has to be empty after each of two frames, because drawing in the first may itself
      // start a request, which the second look catches.
      for (const _ of ['before drawing', 'after it']) {
        await nextFrame(page);
        assert.equal(underWay.size, 0);
      }
    });
  return { errors, settle };
}

/** The buttons that are drawn now, from top to bottom: recycled rows stand in the page in any order. */
const inOrder = (buttons: Locator) =>
  buttons.evaluateAll((all) =>
    all
      .map((it, place) => ({
        name: it.ariaLabel ?? it.textContent ?? '',
        place,
        top: it.getBoundingClientRect().top,
      }))
      .sort((one, other) => one.top - other.top),
  );

for (const [navigationType, goTo] of Object.entries(waysToAreas)) {
  flow(`under the ${navigationType} every area and entry opens, and leaves nothing running`, async (walk) => {
    const page = await walk.openApp({
      as: 'maya',
      jumps: true,
      storage: { 'ui-storage': { navigationType } },
    });
    const { errors, settle } = watch(page);

    async function pollsOfTheMenu() {
      await see(page, landmarks.menu);
      await settle();
      const { requests } = walk.standIn.control;
      // A copy, since `requests` is read again after the jump in time and has to be the same
      // growing array. What was not in the copy arrived in between, and is reduced to a set of
      // names: which polls run matters, not how often.
      const before = new Set(requests);
      await page.clock.fastForward(POLL_PAUSE);
      await settle();
      return new Set(requests.filter((it) => !before.has(it)).map(({ operationName }) => operationName));
    }

    async function visit({ title, path }: Area) {
      await goTo(page, title);
      await page.waitForURL(path);
      await settle();
    }

    async function openAndLeave(area: Area, entry: Locator, name: string) {
      // Taken before the tap, because a locator is looked up anew on each use and could then point
      // at another row.
      const opener = await entry.elementHandle();
      await entry.tap();
      // The entry has opened once its opener is gone, invisible, or inside a screen hidden from
      // assistive technology, as when another screen covers it.
      await page.waitForFunction((it) => !it?.checkVisibility() || it.closest('[aria-hidden=true]'), opener);
      await settle();
      assert.deepEqual(errors, [], `After "${name}"`);

      // An entry that lands on another main area, such as one of the menu's leading to /chats, is
      // left by navigating to the starting area; otherwise the back button is pressed.
      const inOtherArea = Object.values(areas).some((it) => it !== area && it.path === pathOf(page));
      await (inOtherArea ? visit(area) : pressBack(page));
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await settle();
    }

    /** Each tap scrolls, which draws further rows. */
    async function openEach(area: Area, entries: Locator) {
      await visit(area);
      const opened = new Set<string>();
      for (;;) {
        await entries.first().waitFor();
        // Read anew in each round, as rows may have been redrawn meanwhile. Entries are known by
        // name, so two with the same name count as one.
        const next = (await inOrder(entries)).find(({ name }) => !opened.has(name));
        // Guards against a list that ends early: 18 different names fail, 19 pass.
        if (!next) return assert.ok(opened.size >= FEWEST_ENTRIES, `Found only ${[...opened].join()}`);
        opened.add(next.name);
        // `place` is the index in the page's own order, noted before sorting by height, and that
        // is the order `nth` counts in.
        await openAndLeave(area, entries.nth(next.place), next.name);
      }
    }

    const ownPolls = await pollsOfTheMenu();
    for (const area of [areas.home, areas.chats, areas.match]) await visit(area);
    await shown(page, 'Tap to close info').tap();
    await openEach(areas.discover, page.getByTestId('discover-card').getByRole('button'));
    await openEach(areas.menu, page.getByRole('button').and(page.locator(`:not(${NO_ENTRY})`)));

    assert.deepEqual(await pollsOfTheMenu(), ownPolls);
    assert.equal(await playingVideos(page), 0);
    assert.deepEqual(errors, []);
  });
}
