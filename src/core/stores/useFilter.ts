import { createDeviceStore } from './createDeviceStore';

type FilterData = {
  /**
   * ISO 8601 text. The people filter itself lives on the server: a new stamp only tells every list
   * that the filter, the member's position or safe search has changed, so that it asks again.
   */
  filterDate: string | null;
  /** Hides explicit content from the reel feeds. */
  safeSearch: boolean;
};

const defaults: FilterData = { filterDate: null, safeSearch: true };

export const useFilter = createDeviceStore('filter-storage', defaults);

export const stampFilter = () => useFilter.getState().setFilterDate(new Date().toISOString());
