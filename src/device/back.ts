import { BackHandler } from 'react-native';

/** The system's back action. The newest handler is asked first; `true` means that it took the press. */
export function onBack(handle: () => boolean) {
  const listener = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => listener.remove();
}
