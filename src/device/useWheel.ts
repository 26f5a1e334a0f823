import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The mouse wheel over a view. A phone has none. */
export function useWheel(_view: RefObject<View | null>, _turn: (delta: number) => void) {}
