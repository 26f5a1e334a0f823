import { createTraffic, type Traffic } from './control/traffic';
import { seedWorld } from './world/seed/seedWorld';
import type { World } from './world/world';

/** Everything that one running server remembers. */
export type Stage = { world: World; traffic: Traffic; freshWorld: () => World };

export function createStage(samplesReact: boolean): Stage {
  const freshWorld = () => Object.assign(seedWorld(), { samplesReact });
  return { world: freshWorld(), traffic: createTraffic(), freshWorld };
}

/** Starts afresh in place, so that whoever holds the world keeps holding the current one. */
export function resetStage({ world, traffic, freshWorld }: Stage) {
  traffic.reset();
  Object.assign(world, freshWorld());
}
