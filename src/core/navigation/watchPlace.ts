import { watchDialogs } from './dialogs';
import { navigationRef } from './routes';

const screenInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/**
 * For an answer that leads on: gives a function that tells whether the member is still where they are at this
 * moment, on the same screen and with no new dialog above it.
 */
export function watchPlace() {
  const screen = screenInFront();
  const noNewDialog = watchDialogs();
  return () => screenInFront() === screen && noNewDialog();
}
