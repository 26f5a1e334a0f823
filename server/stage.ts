import { createTraffic, type Traffic } from './control/traffic';
import { seedWorld } from './world/seed/seedWorld';
import type { World } from './world/world';

/** Everything that one running server remembers. */
export type Stage = { world: World; traffic: Traffic; freshWorld: () => World };

export function createStage(samplesReact: boolean, useAds: boolean): Stage {
  function freshWorld() {
    const world = seedWorld();
    return Object.assign(world, { samplesReact, ads: { ...world.ads, useAds } });
  }
  return { world: freshWorld(), traffic: createTraffic(), freshWorld };
}

/** Starts afresh in place, so that whoever holds the world keeps holding the current one. */
export function resetStage({ world, traffic, freshWorld }: Stage) {
  traffic.reset();
  Object.assign(world, freshWorld());
}
