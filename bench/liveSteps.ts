import { setTimeout as wait } from 'node:timers/promises';
import { fillStream } from '../server/world/live/liveAudience';
import { startStream } from '../server/world/live/liveStreams';
import { memberNamed } from '../server/world/members';
import type { App, Bench } from './bench';
import { mainThreadTime } from './measures';

const NEW_ENTRIES = 10;
/** For an answer's entries to slide in. Two of these fit between two polls. */
const REST = 2000;

/** Maya watches a stream without a picture, and holds so many entries when an answer brings ten more. */
export async function timeOfLiveAnswer(bench: Bench, app: App, held: number) {
  const { world } = await bench.serverOf(app);
  const stream = startStream(world, memberNamed(world, 'jonas'));
  const page = await bench.phoneWith(app, { as: 'maya' });
  await page.goto('/home');
  await page.getByRole('button', { name: /^LIVE: Jonas/ }).click();
  await page.getByTestId('live-comments').waitFor();

  async function nextAnswer() {
    await page.waitForResponse((response) => !!response.request().postData()?.includes('getLiveStreamData'));
    await wait(REST);
  }

  await nextAnswer();
  fillStream(world, stream, 0, held);
  await nextAnswer();
  // The first of them may still be settling.
  await nextAnswer();
  fillStream(world, stream, 0, NEW_ENTRIES);
  return mainThreadTime(page, nextAnswer);
}
