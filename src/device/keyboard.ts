import { Keyboard, type View } from 'react-native';

/** A phone has the back action instead of an Escape key. */
export const onEscape = (_handle: () => void) => () => {};

/** Moves the focus into a view, and gives the way to hand it back. */
export function takeFocus(_view: View) {
  Keyboard.dismiss();
  return () => {};
}
