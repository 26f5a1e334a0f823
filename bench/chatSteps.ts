import { setTimeout as wait } from 'node:timers/promises';
import { addMessage, chatBetween, messagesOf } from '../server/world/chats/chats';
import { memberNamed } from '../server/world/members';
import type { App, Bench } from './bench';
import { mainThreadTime } from './measures';

const STEPS = 100;
const STEP = 150;
const STEP_REST = 100;
/** For the app to load what it loads by itself: a chat keeps asking, so it never settles. */
const REST = 6000;

/** Lets a poll grow Maya's chat with Jonas to so many messages, then scrolls up through them. */
export async function timeOfChatScroll(bench: Bench, app: App, messages: number) {
  const { world } = await bench.serverOf(app);
  const maya = memberNamed(world, 'maya');
  const jonas = memberNamed(world, 'jonas');
  const chat = chatBetween(world, maya, jonas);
  const page = await bench.phoneWith(app, { as: maya.username });
  await page.goto(`/chat/${jonas._id}`);
  await page.getByTestId('messages').waitFor();

  for (let count = messagesOf(world, chat).length + 1; count <= messages; count++) {
    addMessage(world, chat, count % 4 < 2 ? maya : jonas, { text: `This is message ${count}.` });
  }
  await page.waitForFunction(
    (height) => (document.querySelector('[data-testid=messages]')?.scrollHeight ?? 0) > height,
    STEPS * STEP,
  );
  await wait(REST);
  await page.getByTestId('messages').evaluate((list) => (list.scrollTop = list.scrollHeight));
  await page.getByText(`This is message ${messages}.`).hover();

  return mainThreadTime(page, async () => {
    for (let steps = 0; steps < STEPS; steps++) {
      await page.mouse.wheel(0, -STEP);
      await wait(STEP_REST);
    }
  });
}
