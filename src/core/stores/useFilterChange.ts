import { useEffect, useEffectEvent } from 'react';
import { useFilter } from './useFilter';

/** Runs `reload` at each new `filterDate`. It listens to the store itself: a frozen screen is not drawn. */
export function useFilterChange(reload: () => unknown) {
  const changed = useEffectEvent(reload);
  useEffect(
    () =>
      useFilter.subscribe((now, before) => {
        if (now.filterDate !== before.filterDate) changed();
      }),
    [],
  );
}
