/*
 * Turns the table of controls into an object whose methods tests call directly. Each row's `run`
 * is bound to one stage, so a test passes the remaining arguments alone and gets the result or the
 * thrown error itself, without the checks of the HTTP API.
 */
import type { Stage } from '../stage';
import type { SentMessage } from '../world/notifications/outbox';
import { controls } from './controls';
import type { ControlRow } from './fields';
import type { ReceivedRequest } from './traffic';

/**
 * Drops the leading stage from a control's signature: `(stage, username: string) => void` becomes
 * `(username: string) => void`.
 */
type Bound<Run> = Run extends (stage: Stage, ...args: infer Args) => infer Result
  ? (...args: Args) => Result
  : never;

type Actions = { [Name in keyof typeof controls]: Bound<(typeof controls)[Name]['run']> };

/** The controls for a test in the same process, with what the server received and sent, oldest first. */
export type Control = Actions & {
  readonly requests: readonly ReceivedRequest[];
  readonly outbox: readonly SentMessage[];
};

export function createControl(stage: Stage): Control {
  const actions = Object.entries<ControlRow>(controls).map(([name, { run }]) => [
    name,
    run.bind(null, stage),
  ]);
  return {
    ...(Object.fromEntries(actions) as Actions),
    requests: stage.traffic.requests,
    // Read anew at each access, so that it follows `stage.world` when another world takes its
    // place. `requests` is taken once and stays the same array.
    get outbox() {
      return stage.world.outbox;
    },
  };
}
