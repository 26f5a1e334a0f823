import { BackHandler } from 'react-native';

/**
 * The system's back action. The newest handler is asked first; `true` means that it took the press.
 * A screen listens inside `useFocusEffect`, or it would take the presses meant for those above it.
 */
export function onBack(handle: () => boolean) {
  const listener = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => listener.remove();
}
