import { type RefObject, useEffect } from 'react';
import { Keyboard, type View } from 'react-native';

/** A phone has the back action instead of an Escape key. */
export const onEscape = (_handle: () => void) => () => {};

/** The keyboard follows the view in front: it leaves one that is covered, and in a browser returns to its place. */
export function useKeyboardFocus(_view: RefObject<View | null>, inFront: boolean) {
  useEffect(() => (inFront ? () => Keyboard.dismiss() : undefined), [inFront]);
}

/** The properties of a view whose content the arrow keys move, one step across or down at a time. */
export const arrowKeys = (_step: (x: number, y: number) => void) => ({});

/** Properties for a radio button or a check box, which the space bar must press too. */
export const pressedBySpace = {};
