import { preventAutoHideAsync } from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { presentNotificationsInForeground } from '@/device/notifications/notifications';
import { registerFontLoader } from '@/device/views/fontLoader';
import { letViewsLeave } from '@/device/views/leavingViews';
import { loadFirstViewEarly } from '@/navigation/start';

/** Known and harmless: kept out of the development warning display. */
const ignoredWarnings = [
  'Failed to decode tcString',
  'Warning: Overriding previous layout animation with new one before the first began',
  'Non-serializable values were found in the navigation state',
  'Sending `onAnimatedValueUpdate` with no listeners registered.',
  '`new NativeEventEmitter()`',
  'Sentry Logger [warn]: Warning: No DSN was provided',
  'Sentry Logger [warn]: No DSN provided',
  'Cache data may be lost when replacing the getShopProducts field of a Query object.',
  'Cache data may be lost when replacing the getLiveStreamingUsers field of a Query object.',
  'Sending `OnNativeUIComponentAdViewAdLoadFailedEvent` with no listeners registered.',
  'Sending `OnNativeUIComponentAdViewAdLoadedEvent` with no listeners registered.',
  /^(react-)?i18next:.*It seems you are still/i,
  /^Unknown query/i,
];

/** What the platform is told once, before the first view is drawn. */
export function prepare() {
  registerFontLoader();
  loadFirstViewEarly();
  void preventAutoHideAsync();
  presentNotificationsInForeground();
  enableScreens();
  enableFreeze();
  letViewsLeave();
  LogBox.ignoreLogs(ignoredWarnings);
}
