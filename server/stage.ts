import { createTraffic, type Traffic } from './control/traffic';
import { seedWorld } from './world/seed/seedWorld';
import type { World } from './world/world';

/** Everything that one running server remembers. */
export type Stage = { world: World; traffic: Traffic };

export const createStage = (): Stage => ({ world: seedWorld(), traffic: createTraffic() });

/** Starts afresh in place, so that whoever holds the world keeps holding the current one. */
export function resetStage({ world, traffic }: Stage) {
  traffic.reset();
  Object.assign(world, seedWorld());
}
