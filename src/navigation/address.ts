import type { NavigationState } from '@react-navigation/native';
import { areasRoute, drawnAreas } from '@/core/navigation/areas';
import type { NavigationType } from '@/core/stores/useUiStore';
import { pathOfRoute } from './deepLinks';

/** What a browser's address bar shows: the topmost screen that has a link, else the area, else nothing. */
export function addressOf({ routes }: NavigationState, type: NavigationType) {
  const link = routes.map(pathOfRoute).findLast(Boolean);
  const areas = routes.find(({ name }) => name === areasRoute[type])?.state;
  const shown = areas?.routes[areas.index ?? 0]?.name;
  return `/${link ?? drawnAreas(type).find(({ route }) => route === shown)?.area ?? ''}`;
}

/** The area that an address names, else the first. */
export function areaAt(address: string, type: NavigationType) {
  const areas = drawnAreas(type);
  return areas.find(({ area }) => address.replace(/\/$/, '') === `/${area}`) ?? areas[0];
}
