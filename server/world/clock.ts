import { setTimeout as sleep } from 'node:timers/promises';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export type Clock = ReturnType<typeof createClock>;

/** The server's time: it runs like the real one and can be moved. */
export function createClock() {
  let offset = 0;
  let heldAt: number | undefined;
  const tasks: { due: number; work: () => void }[] = [];

  const time = () => heldAt ?? Date.now() + offset;

  /** Does the work that has come due, each task at its own moment. Runs before every request. */
  function catchUp() {
    const until = time();
    for (let task = tasks[0]; task && task.due <= until; task = tasks[0]) {
      tasks.shift();
      heldAt = task.due;
      try {
        task.work();
      } finally {
        heldAt = undefined;
      }
    }
  }

  return {
    now: () => new Date(time()),
    ago: (ms: number) => new Date(time() - ms),
    ahead: (ms: number) => new Date(time() + ms),
    isPast: (date: Date) => date.getTime() <= time(),
    /** Has `work` done `ms` from now. No timer runs, so nothing outlives its world. */
    after(ms: number, work: () => void) {
      tasks.push({ due: time() + ms, work });
      tasks.sort((a, b) => a.due - b.due);
    },
    /** For an answer that takes its time. Moving the clock shortens the wait. */
    async wait(ms: number) {
      const due = time() + ms;
      while (time() < due) await sleep(25, undefined, { ref: false });
    },
    move(ms: number) {
      offset += ms;
      catchUp();
    },
    catchUp,
  };
}
