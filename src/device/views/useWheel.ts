import type { RefObject } from 'react';
import type { View } from 'react-native';

/** `pointer` is measured from the view's top left corner. */
export type Turn = (delta: number, pointer: { x: number; y: number }) => void;

/** The mouse wheel over a view. A phone has none. */
export function useWheel(_view: RefObject<View | null>, _turn: Turn) {}
