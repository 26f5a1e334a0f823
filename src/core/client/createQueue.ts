import { onReset } from '@/core/stores/reset';
import { watchSession } from './sessionLink';

/** Gives a function that runs works one after another. It drops those that still wait when the sign-in ends. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  onReset(() => void (last = Promise.resolve()));

  return <Result>(work: () => Promise<Result>) => {
    // They must not be sent in the next member's name.
    const sessionLasts = watchSession();
    const done = last.then(() => (sessionLasts() ? work() : undefined));
    last = done.catch(() => {});
    return done;
  };
}
