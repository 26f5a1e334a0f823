import { SECOND } from './clock';
import type { Member } from './members';
import { blockStands } from './people/relations';
import { isPresent } from './people/visibility';
import { createDice } from './seed/dice';
import type { World } from './world';

type Pair = { by: Member; to: Member };

const wouldReact = (world: World, { by, to }: Pair) =>
  world.samplesReact && by.sample && isPresent(by) && isPresent(to) && !blockStands(world, by, to);

/**
 * Has a sample member answer, `seconds` from now, what `to` did. Anyone else does nothing, so callers needn't
 * ask. Whether the chat, reel or gift is still there by then is for `reaction` to check.
 */
export function reactLater(
  world: World,
  { seconds, ...pair }: Pair & { seconds: number },
  reaction: () => void,
) {
  if (!wouldReact(world, pair)) return;
  world.clock.after(seconds * SECOND, () => {
    if (!wouldReact(world, pair)) return;
    pair.by.lastActive = world.clock.now();
    reaction();
  });
}

/** Sample members who come across a record of `to`, such as a reel: for the same record always the same. */
export function onlookers(world: World, to: Member, record: { _id: string }, count: number) {
  const around = world.members.filter((by) => !by.aiCoach && !by.admin && wouldReact(world, { by, to }));
  return createDice(parseInt(record._id, 16)).some(around, count);
}
