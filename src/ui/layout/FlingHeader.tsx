import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import { openArea } from '@/core/navigation/areas';
import { canGoBack, goBack } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { appLogger } from '@/device/log';

type Props = { children?: ReactNode; height?: number; canGoback?: boolean };

function flingBack() {
  if (!canGoBack()) {
    return showToast('Something has been messed up. Please close the app and try open it again.', 'error');
  }
  try {
    goBack();
  } catch (error) {
    appLogger.debug('FlingHeader goBack error', error);
    openArea('home');
  }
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
