import { type NavigationState, StackActions } from '@react-navigation/native';
import { navigationRef, type RouteName } from '@/core/navigation/routes';

/** Here the member's camera and microphone may run. */
const callScreens: RouteName[] = ['StreamIoLiveScreen', 'StreamIoVideoScreen'];

const placeOfCall = ({ routes }: NavigationState) =>
  routes.findIndex(({ name }) => callScreens.some((screen) => screen === name));

/** Whether a live stream or a call is open, also beneath a screen that it has opened itself. */
export const isInCall = (state: NavigationState) => placeOfCall(state) >= 0;

/** Closes the stream or the call that is open, and what lies above it. */
export function leaveCall() {
  const state = navigationRef.getRootState();
  if (!state || !isInCall(state)) return;
  const above = state.routes.length - placeOfCall(state);
  navigationRef.dispatch({ ...StackActions.pop(above), target: state.key });
}
