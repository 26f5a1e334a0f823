import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { addMessage, chatBetween, messagesOf } from '../server/world/chats/chats';
import { MINUTE } from '../server/world/clock';
import { addMember, memberNamed } from '../server/world/members';
import { flow, type Walk } from './harness/flow';
import { eventually, see } from './harness/looking';
import { leaveAndReturn } from './harness/walks';

const POLL = 5000;

function meet({ standIn: { world }, openApp }: Walk) {
  const chat = chatBetween(world, memberNamed(world, 'maya'), memberNamed(world, 'jonas'));

  async function open(as: string, partner: string, height = 844) {
    const path = `/chat/${memberNamed(world, partner)._id}`;
    const page = await openApp({ as, path, jumps: true, viewport: { width: 390, height } });
    await page.getByTestId('message').first().waitFor();
    return page;
  }
  return { world, chat, open };
}

async function write(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Message' }).fill(text);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

/** From top to bottom: recycled rows stand in the page in any order. */
const bubblesOf = (page: Page) =>
  page
    .getByTestId(/message$/)
    .evaluateAll((rows) =>
      rows
        .sort((one, other) => one.getBoundingClientRect().top - other.getBoundingClientRect().top)
        .map((row) => row.textContent),
    );

flow('two members with wrong clocks write at once, and see the same', async (walk) => {
  const { world, chat, open } = meet(walk);
  // Tall enough for all twenty.
  const [maya, jonas] = await Promise.all([open('maya', 'jonas', 1500), open('jonas', 'maya', 1500)]);
  await maya.clock.setSystemTime(world.clock.ahead(5 * MINUTE));
  await jonas.clock.setSystemTime(world.clock.ago(5 * MINUTE));
  walk.standIn.control.loseAnswer('sendMessageToChat', 1);

  const textsOf = (name: string) => Array.from({ length: 10 }, (_, count) => `${name} ${count}`);
  const writeAll = async (page: Page, name: string) => {
    for (const text of textsOf(name)) await write(page, text);
    await page.waitForFunction(() => !document.querySelector('[data-testid=unsent-message]'));
  };
  await Promise.all([writeAll(maya, 'Maya'), writeAll(jonas, 'Jonas')]);
  await walk.pass(POLL);
  await maya.getByText('Jonas 9').waitFor();
  await jonas.getByText('Maya 9').waitFor();

  const stored = messagesOf(world, chat)
    .map(({ text }) => text)
    .slice(0, 20)
    .reverse();
  for (const name of ['Maya', 'Jonas']) {
    assert.deepEqual(
      stored.filter((text) => text.startsWith(name)),
      textsOf(name),
    );
  }
  for (const page of [maya, jonas]) {
    const shown = await bubblesOf(page);
    assert.deepEqual(
      shown.filter((text) => /^\w+ \d$/.test(text ?? '')),
      stored,
    );
  }
});

flow('a new message is followed at the end, and moves nobody who has scrolled up', async (walk) => {
  const { world, chat, open } = meet(walk);
  const receive = (text: string) => addMessage(world, chat, memberNamed(world, 'jonas'), { text });
  for (let count = 0; count < 35; count++) receive(`Line ${count}.`);
  const page = await open('maya', 'jonas');
  const list = page.getByTestId('messages');
  const topOf = async (text: string) => (await page.getByText(text).boundingBox())?.y;
  const atEnd = () =>
    page.waitForFunction(() => {
      const box = document.querySelector('[data-testid=messages]');
      return box && box.scrollHeight - box.scrollTop - box.clientHeight < 20;
    });

  receive('Followed');
  await walk.pass(POLL);
  await page.getByText('Followed').waitFor();
  await atEnd();

  await list.evaluate((box) => (box.scrollTop = 300));
  const before = await topOf('Line 8.');
  const height = await list.evaluate((box) => box.scrollHeight);
  receive('Not followed');
  await walk.pass(POLL);
  await page.waitForFunction(
    (was) => (document.querySelector('[data-testid=messages]')?.scrollHeight ?? 0) > was,
    height,
  );
  await walk.pass(1000);
  assert.equal(await topOf('Line 8.'), before);

  const reportAndReturn = async (meanwhile: () => Promise<void>) => {
    await page.getByRole('button', { name: 'Options' }).click();
    await page.getByRole('button', { name: 'Report user' }).click();
    await see(page, 'Please select a problem.');
    await meanwhile();
    await page.goBack();
    await page.getByRole('textbox', { name: 'Message' }).waitFor();
    await walk.pass(1000);
  };
  await reportAndReturn(() => walk.pass(POLL));
  assert.equal(await topOf('Line 8.'), before);

  await list.evaluate((box) => (box.scrollTop = box.scrollHeight));
  await reportAndReturn(async () => {
    receive('While away');
    await walk.pass(POLL);
  });
  await see(page, 'While away');
  await atEnd();
});

flow('a double tap on a chat, or on "Send", sends no thumb', async ({ standIn, openApp }) => {
  const phone = { as: 'maya', hurried: true };
  const sent = () => standIn.control.requests.filter(({ field }) => field === 'sendMessageToChat');

  const list = await openApp({ ...phone, path: '/chats' });
  await list.getByText('Jonas Weber').first().waitFor();
  await list.touchscreen.tap(365, 812);
  const thumb = list.getByRole('button', { name: 'Send a thumbs up' });
  await thumb.waitFor();
  await list.touchscreen.tap(365, 812);
  await eventually(async () => assert.ok(await thumb.isEnabled()));
  // A key has no point, and is never taken for a tap. Its thumb comes after any other.
  await thumb.press('Enter');
  await eventually(() => assert.equal(sent().length, 1));

  const chat = await openApp({ ...phone, path: `/chat/${memberNamed(standIn.world, 'jonas')._id}` });
  await write(chat, 'Hello');
  await chat.getByRole('button', { name: 'Send a thumbs up' }).tap();
  await chat.getByRole('button', { name: 'Send a thumbs up' }).press('Enter');
  await eventually(() => assert.equal(sent().length, 3));
});

flow('an ended chat closes at the next text of the other member, and opens again by itself', async (walk) => {
  const { open } = meet(walk);
  const [maya, jonas] = await Promise.all([open('maya', 'jonas'), open('jonas', 'maya')]);
  const endChat = maya.getByRole('button', { name: 'End Chat' });
  await maya.getByRole('button', { name: 'Options' }).click();
  await endChat.click();
  await maya.getByText('Are you sure you want to end this chat?').waitFor();
  await endChat.click();
  await maya.getByText('You ended the chat').waitFor();

  const field = jonas.getByRole('textbox', { name: 'Message' });
  await write(jonas, 'Too late');
  await jonas.getByText('The chat was ended by maya').waitFor();
  await field.waitFor({ state: 'detached' });

  await maya.getByRole('button', { name: 'Open chat' }).click();
  await maya.getByRole('textbox', { name: 'Message' }).waitFor();
  await walk.pass(30_000);
  await field.waitFor();
  await jonas.getByText('Retry').click();
  await walk.pass(POLL);
  await maya.getByText('Too late').waitFor();
});

flow('whoever opens a chat far down the list, or leaves the app there, comes back to it', async (walk) => {
  const { world } = walk.standIn;
  const maya = memberNamed(world, 'maya');
  for (let count = 0; count < 250; count++) {
    const partner = addMember(world, { username: `partner${count}` });
    addMessage(world, chatBetween(world, maya, partner), partner, { text: `Hello from ${count}` });
  }
  const page = await walk.openApp({ as: 'maya', path: '/chats' });
  const list = page.getByTestId('chats');
  await page
    .getByText(/^Hello from/)
    .first()
    .waitFor();
  const scrollTop = () => list.evaluate((box) => box.scrollTop);
  await eventually(async () => {
    await list.evaluate((box) => (box.scrollTop = 8000));
    assert.equal(await scrollTop(), 8000);
  });
  const middle = await eventually(async () => {
    const texts = await page
      .getByText(/^Hello from/)
      .evaluateAll((rows) =>
        rows
          .filter((row) => Math.abs(row.getBoundingClientRect().top - 400) < 60)
          .map((row) => row.textContent),
      );
    assert.ok(texts[0]);
    return texts[0];
  });
  const top = async () => (await page.getByText(middle).first().boundingBox())?.y;
  const before = await top();
  const asked = () => walk.standIn.control.requests.filter(({ field }) => field === 'chats').length;
  const pages = asked();
  await page.getByText(middle).click();
  await page.getByRole('textbox', { name: 'Message' }).waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await eventually(() => assert.ok(asked() >= 2 * pages));
  await page.waitForTimeout(1000);
  assert.equal(await scrollTop(), 8000);
  assert.equal(await top(), before);

  const jonas = memberNamed(world, 'jonas');
  addMessage(world, chatBetween(world, maya, jonas), jonas, { text: 'While away' });
  await leaveAndReturn(page);
  await eventually(() => assert.ok(asked() >= 3 * pages));
  await page.waitForTimeout(1000);
  assert.equal(await scrollTop(), 8000);
  await list.evaluate((box) => (box.scrollTop = 0));
  await see(page, /^While away/);
});
