export type Scale = { min: number; max: number; step: number };

/** With one thumb at the step nearest to `wanted`, as far as the scale's ends and its neighbours let it go. */
export function withThumbAt(
  values: readonly number[],
  thumb: number,
  wanted: number,
  { min, max, step }: Scale,
) {
  const stepped = min + Math.round((wanted - min) / step) * step;
  const allowed = Math.min(Math.max(stepped, values[thumb - 1] ?? min), values[thumb + 1] ?? max);
  return values.map((value, index) => (index === thumb ? allowed : value));
}

/** The thumb that a drag from `start` takes along: the nearer one, and of two on one value the one that can follow. */
export function grabbedThumb([low = 0, high]: readonly number[], start: number, direction: number) {
  if (high === undefined) return 0;
  const towardsHigh = low === high ? direction > 0 : start > (low + high) / 2;
  return towardsHigh ? 1 : 0;
}
