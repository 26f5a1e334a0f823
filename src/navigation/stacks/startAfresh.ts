import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { equal } from '@wry/equality';

type State = StackNavigationState<ParamListBase>;
type Route = State['routes'][number];

let restarts = 0;

/** A screen that is opened again with other parameters gets a new key, and so keeps nothing of its last use. */
export function startAfresh<Action extends NavigationAction>(
  stack: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const next = stack.getStateForAction(state, action, options);
      if (next?.stale !== false || !opens(action)) return next;

      const top = state.routes[state.index];
      const routes = next.routes.map((route) =>
        route.key === top?.key && isOtherUse(top, route)
          ? { ...route, key: `${route.name}-${++restarts}` }
          : route,
      );
      return { ...next, routes };
    },
  };
}

/** `goBackTo` and `openArea` return to a screen as it is. */
const opens = ({ type, payload = {} }: NavigationAction) =>
  type === 'NAVIGATE' && !('pop' in payload && payload.pop);

const holdsNavigator = ({ state, params = {} }: Route) => state !== undefined || 'screen' in params;

const isOtherUse = (before: Route, now: Route) =>
  !holdsNavigator(now) && !equal(before.params ?? {}, now.params ?? {});
