import {
  type NavigationState,
  NavigationRouteContext,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { use } from 'react';
import { closeDialog, OwnDialogId } from './dialogs';
import { navigationRef } from './routes';

/**
 * Gives `close()`, which closes the caller's own screen or dialog, also a covered one, and says whether that
 * was still open. `close.andThen(next)` goes on once it is gone, unless the member had left it already.
 */
export function useClose() {
  const dialogId = use(OwnDialogId);
  const routeKey = use(NavigationRouteContext)?.key;

  const andThen = (next?: () => void) =>
    dialogId === undefined ? closeScreen(routeKey, next) : closeDialog(dialogId, next);
  return Object.assign(() => andThen(), { andThen });
}

function closeScreen(key: string | undefined, then?: () => void) {
  const place = navigationRef.isReady() && placeOf(key, navigationRef.getRootState());
  if (!place) return false;
  navigationRef.dispatch({ ...StackActions.pop(), ...place });
  then?.();
  return true;
}

type Place = { source?: string; target?: string };
type State = NavigationState | PartialState<NavigationState>;

/** Which route of which stack goes. A stack's first screen takes along the route that holds the stack. */
function placeOf(key: string | undefined, state?: State, holder?: Place): Place | undefined {
  for (const [index, route] of state?.routes.entries() ?? []) {
    const own = state?.type === 'stack' && index > 0 ? { source: route.key, target: state.key } : holder;
    const place = route.key === key ? own : placeOf(key, route.state, own);
    if (place) return place;
  }
}
