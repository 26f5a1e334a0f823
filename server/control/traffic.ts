import type { Service } from '../../src/api/services';

/** A GraphQL operation as it arrived. */
export type ReceivedRequest = {
  service: Service;
  operationName: string;
  /** The root field that it selects. */
  field: string;
  variables: Record<string, unknown>;
  authorization: string | undefined;
};

type Mishap =
  | { kind: 'error'; message: string }
  | { kind: 'status'; status: number; text?: string }
  | { kind: 'lag'; ms: number; since?: number }
  | { kind: 'lose' }
  | { kind: 'thin' };

/**
 * `operation` is an operation's name, its root field, or "query" or "mutation" for all of that kind.
 * Without `times` the fault stays until cleared.
 */
type Fault = Mishap & { operation: string; times?: number };

export type Traffic = ReturnType<typeof createTraffic>;

const REQUESTS_KEPT = 1000;

/** What the services were asked, and what is set to go wrong with it. */
export function createTraffic() {
  const requests: ReceivedRequest[] = [];
  const faults: Fault[] = [];
  const heldAnswers = new Set<() => void>();
  let clearings = 0;

  function clearFaults() {
    clearings += 1;
    faults.length = 0;
    heldAnswers.forEach((release) => release());
  }

  /** The oldest fault that waits for one of these names. */
  function mishapFor(...names: string[]): Mishap | undefined {
    const fault = faults.find(({ operation }) => names.includes(operation));
    if (fault?.times !== undefined && --fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
    return fault?.kind === 'lag' ? { ...fault, since: clearings } : fault;
  }

  return {
    requests,
    faults,
    clearFaults,
    mishapFor,

    /** Records the request and gives the fault that waits for it. */
    receive(request: ReceivedRequest, kind: string): Mishap | undefined {
      if (requests.push(request) > REQUESTS_KEPT) requests.shift();
      return mishapFor(request.operationName, request.field, kind);
    },

    /** Waits `ms` of real time, or until the faults are cleared. */
    hold: ({ ms, since }: { ms: number; since?: number }) =>
      new Promise<void>((resume) => {
        if (since !== clearings) return resume();
        const timer = setTimeout(release, ms);
        heldAnswers.add(release);
        function release() {
          clearTimeout(timer);
          heldAnswers.delete(release);
          resume();
        }
      }),

    reset() {
      clearFaults();
      requests.length = 0;
    },
  };
}
