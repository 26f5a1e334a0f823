/**
 * Turns a seed into a repeatable row of numbers from 0 up to but not including 1, from which the
 * picks are made. The methods share one state, so an added, dropped or reordered call changes what
 * later calls return.
 */
export type Dice = ReturnType<typeof createDice>;

/** Chance that falls the same way every time for the same seed. */
export function createDice(seed: number) {
  let state = seed;

  function roll() {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  }

  const between = (min: number, max: number) => min + Math.floor(roll() * (max - min + 1));

  function one<T>(choices: readonly T[]): T {
    const choice = choices[between(0, choices.length - 1)];
    if (choice === undefined) throw new Error('There is nothing to choose from.');
    return choice;
  }

  // Draws without putting back, so a place in `choices` comes up once at most. A count beyond the
  // length gives the whole list shuffled, and an empty list gives an empty result where `one`
  // throws.
  function some<T>(choices: readonly T[], count: number): T[] {
    const left = [...choices];
    return Array.from({ length: count }).flatMap(() => left.splice(between(0, left.length - 1), 1));
  }

  return { between, one, some, chance: (share: number) => roll() < share };
}
