export type ScrollState = {
  /** Badge, vote buttons and hints show only here. */
  atTop: boolean;
  /** How far below the first view things count as near: 0 until the first scroll, so the card opens lightly. */
  reach: number;
};

const TOP_EDGE = 40;
const STEP = 100;
const AHEAD = 500;

export const unscrolled: ScrollState = { atTop: true, reach: 0 };

/** The same object as long as nothing has changed, so that most scroll events wake nobody. */
export function scrolledTo(state: ScrollState, y: number): ScrollState {
  const atTop = y === TOP_EDGE ? state.atTop : y < TOP_EDGE;
  const reach = Math.max(state.reach, y > 0 ? Math.floor(y / STEP) * STEP + AHEAD : 0);
  return atTop === state.atTop && reach === state.reach ? state : { atTop, reach };
}
