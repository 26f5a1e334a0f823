export type ScrollState = {
  /** Badge, vote buttons and hints show only here. */
  atTop: boolean;
  /** The greatest offset so far, in coarse steps. */
  furthest: number;
};

const TOP_EDGE = 40;
const STEP = 100;

export const unscrolled: ScrollState = { atTop: true, furthest: 0 };

/** The same object as long as nothing has changed, so that most scroll events wake nobody. */
export function scrolledTo(state: ScrollState, y: number): ScrollState {
  const atTop = y === TOP_EDGE ? state.atTop : y < TOP_EDGE;
  const furthest = Math.max(state.furthest, Math.floor(y / STEP) * STEP);
  return atTop === state.atTop && furthest === state.furthest ? state : { atTop, furthest };
}
