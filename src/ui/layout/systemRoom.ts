import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '@/core/constants';

// Android draws the app from edge to edge: its navigation bar and the keyboard lie over the app's foot.

const LOWEST_TAB = 56;

/** The tab bar grows where the system's three buttons would leave its tabs too little. */
export const useTabBarHeight = () => Math.max(TAB_BAR_HEIGHT, LOWEST_TAB + useSafeAreaInsets().bottom);

/** How much of the caller's screen lies under the tab bar or the system's bar. A dialog is clear of both. */
export function useCoveredFoot() {
  const tabBar = useTabBarHeight();
  const { bottom } = useSafeAreaInsets();
  if (!use(NavigationContext)) return 0;
  return use(BottomTabBarHeightContext) === undefined ? bottom : tabBar;
}

/**
 * How much of the app's foot the keyboard covers. Not `KeyboardAvoidingView`: once the keyboard has gone,
 * that keeps the height of the system's bars as padding.
 */
export function useKeyboardHeight() {
  const { height } = useSafeAreaFrame();
  const [top, setTop] = useState(Infinity);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setTop(endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setTop(Infinity)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return Math.max(0, height - top);
}
