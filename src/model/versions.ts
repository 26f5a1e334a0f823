import type { Maybe } from './maybe';

const numbersOf = (version: string) => version.split('.').map((part) => parseInt(part, 10) || 0);

/** Compares number by number: 1.9.10 is older than 1.10.0. A missing version is neither older nor newer. */
export function isOlderVersion(version: Maybe<string>, other: Maybe<string>) {
  if (!version || !other) return false;
  const [ours, theirs] = [numbersOf(version), numbersOf(other)];
  for (let place = 0; place < Math.max(ours.length, theirs.length); place++) {
    const lead = (ours[place] ?? 0) - (theirs[place] ?? 0);
    if (lead !== 0) return lead < 0;
  }
  return false;
}
