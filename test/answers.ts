import { wait } from '@/core/timers';

/** More turns of the event loop than an answer needs to be drawn, and its effects to ask the next question. */
const QUIET_TURNS = 4;
const MOST_REQUESTS = 100;

const send = fetch;
const underWay = new Set<Promise<unknown>>();
let sent = 0;

globalThis.fetch = (...request) => {
  const answer = send(...request);
  const arrived: Promise<unknown> = answer
    .then((response) => response.clone().arrayBuffer())
    // Whoever asked hears of the failure.
    .catch(() => {})
    .finally(() => underWay.delete(arrived));
  underWay.add(arrived);
  sent++;
  return answer;
};

async function staysQuiet() {
  for (let turn = 0; turn < QUIET_TURNS; turn++) {
    await wait(0);
    if (underWay.size > 0) return false;
  }
  return true;
}

/** Waits until every request is answered, and all that came of it is drawn. Then it shows what has not happened. */
export async function answersDrawn() {
  const limit = sent + MOST_REQUESTS;
  while (!(await staysQuiet())) {
    if (sent > limit) throw new Error('The app never stops asking.');
    await Promise.all(underWay);
  }
}
