import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import { navigationRef } from '@/core/routes';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';

type Props = { children?: ReactNode; height?: number; canGoback?: boolean };

function flingBack() {
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else showToast('Something has been messed up. Please close the app and try open it again.', 'error');
}

/** The top of a full-screen page: a downward fling on it goes back. */
export function FlingHeader({ children, height = 300, canGoback = true }: Props) {
  const { screenBg } = useTheme();
  const fling = Gesture.Fling()
    .direction(Directions.DOWN)
    .enabled(canGoback)
    .runOnJS(true)
    .onStart(flingBack);
  return (
    <GestureDetector gesture={fling}>
      <View collapsable={false} style={{ width: '100%', height, backgroundColor: screenBg }}>
        {children}
      </View>
    </GestureDetector>
  );
}
