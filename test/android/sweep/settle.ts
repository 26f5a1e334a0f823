import { screen } from '@testing-library/react-native';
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

export const hostViews = () => screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string');

const laidOut = new WeakSet<object>();

/** What needs a size is drawn only once the platform has told it one. Tells whether any was waiting. */
function layOut() {
  const nativeEvent = { layout: { x: 0, y: 0, width: 350, height: 400 } };
  const waiting = hostViews().filter((view) => view.props.onLayout && !laidOut.has(view));
  for (const view of waiting) {
    laidOut.add(view);
    view.props.onLayout({ nativeEvent, persist() {} });
  }
  return waiting.length > 0;
}

async function answersDrawn(limit: number) {
  for (let quiet = 0; quiet < QUIET_TURNS; quiet++) {
    if (sent > limit) throw new Error('The view never stops asking.');
    if (underWay.size > 0) quiet = 0;
    await Promise.all(underWay);
    await wait(0);
  }
}

/** Waits until every request is answered, and all that came of it is drawn and laid out. */
export async function settle() {
  const limit = sent + MOST_REQUESTS;
  layOut();
  do await answersDrawn(limit);
  while (layOut() || underWay.size > 0);
}
