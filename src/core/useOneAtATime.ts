import { useRef, useState } from 'react';

/**
 * Gives `attempt(work, item?)`, which does nothing while an earlier work on the same item still runs, then
 * whether anything runs, and the items that something runs on.
 */
export function useOneAtATime() {
  const [running, setRunning] = useState<string[]>([]);
  // A second press can come before the first has been drawn.
  const busy = useRef(new Set<string>());

  async function attempt<Result>(work: () => Promise<Result>, item = '') {
    if (busy.current.has(item)) return undefined;
    setRunning([...busy.current.add(item)]);
    return work().finally(() => {
      busy.current.delete(item);
      setRunning([...busy.current]);
    });
  }
  return [attempt, running.length > 0, running] as const;
}
