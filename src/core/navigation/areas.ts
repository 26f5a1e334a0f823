import { CommonActions } from '@react-navigation/native';
import type { NavigationType } from '@/core/stores/useUiStore';
import { navigationRef, type RouteName } from './routes';
import { currentNavigationType } from './useNavigationType';

export type Area = 'home' | 'discover' | 'match' | 'nearby' | 'chats' | 'menu';

type AreaNames = { area: Area; screen: RouteName } & Partial<Record<NavigationType, string>>;

/** The areas in their order, each with its first screen and its route among the tabs and in the drawer. */
const areas: AreaNames[] = [
  { area: 'home', screen: 'ReelsHome', tabs: 'ReelsHomeTab', drawer: 'ReelsHomeStack' },
  { area: 'discover', screen: 'Discover', tabs: 'DiscoverTab', drawer: 'DiscoverStack' },
  { area: 'match', screen: 'Match', tabs: 'MatchTab', drawer: 'MatchStack' },
  { area: 'nearby', screen: 'Nearby', drawer: 'NearbyStack' },
  { area: 'chats', screen: 'Chats', tabs: 'ChatsTab', drawer: 'ChatStack' },
  { area: 'menu', screen: 'Menu', tabs: 'MenuTab', drawer: 'MenuStack' },
];

/** The root stack's first route, which holds the areas. */
export const areasRoute = { tabs: 'Tabs', drawer: 'Drawer' } as const;

/** The areas that the tabs or the drawer hold; the first one opens at the start. */
export const drawnAreas = (type: NavigationType) =>
  areas.flatMap(({ area, screen, [type]: route }) => (route ? [{ area, screen, route }] : []));

/** Closes the screens above the areas and shows this one, with `screen` opened in it if one is named. */
export function openArea(area: Area, screen?: RouteName) {
  const type = currentNavigationType();
  const target = drawnAreas(type).find((drawn) => drawn.area === area);
  if (!target) return;

  // Without `initial: false` an area not yet visited would lack its first screen beneath.
  const params = screen && { screen, initial: false, pop: true };
  navigationRef.dispatch(
    CommonActions.navigate(areasRoute[type], { screen: target.route, params }, { pop: true }),
  );
}
