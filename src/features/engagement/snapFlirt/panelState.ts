type Situation = {
  /** Unknown while the member is loading. */
  snapsLeft: number | undefined;
  searching: boolean;
  hasFound: boolean;
  composing: boolean;
};

type PanelState = 'loading' | 'noSnaps' | 'searching' | 'idle' | 'found' | 'composing';

/** What lies over the map. */
export function panelState({ snapsLeft, searching, hasFound, composing }: Situation): PanelState {
  if (snapsLeft === undefined) return 'loading';
  if (snapsLeft < 1) return 'noSnaps';
  if (searching) return 'searching';
  if (!hasFound) return 'idle';
  return composing ? 'composing' : 'found';
}
