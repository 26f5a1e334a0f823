import { useRef, useState } from 'react';

/** Gives `attempt(work)`, which does nothing while an earlier work still runs, and whether one does. */
export function useOneAtATime() {
  const [running, setRunning] = useState(false);
  // A second press can come before the first has been drawn.
  const busy = useRef(false);

  async function attempt<Result>(work: () => Promise<Result>) {
    if (busy.current) return undefined;
    busy.current = true;
    setRunning(true);
    return work().finally(() => {
      busy.current = false;
      setRunning(false);
    });
  }
  return [attempt, running] as const;
}
