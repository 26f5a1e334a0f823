import 'react-native-gesture-handler/jestSetup';
import { configure } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import '@test/listLayout';
import '@test/noTimeLimits';

// These tests run on the real clock, also while a cold cache is filled.
configure({ asyncUtilTimeout: 60_000 });
// Tests wait for what a member would see, against a real server: no update is wrapped in `act`.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

// Doubles for native modules. Nothing of ours is replaced, not even in src/device.
Object.assign(globalThis, {
  fetch: Reflect.get(globalThis, 'nodeFetch'),
  // Never idle, so a test loads only the screens that it opens.
  requestIdleCallback: () => 0,
});

// A debug build, whose code comes from the port after the stand-in server's.
const { hostname, port } = new URL(Reflect.get(globalThis, 'standIn').url);
const scriptURL = `http://${hostname}:${Number(port) + 1}/index.bundle?platform=android`;
NativeModules.SourceCode.getConstants = () => ({ scriptURL });

// The drawer's library asks for it, and would be told each time that it is deprecated.
Object.defineProperty(require('react-native'), 'InteractionManager', { value: undefined });

jest.mock('expo-constants', () => ({
  ...jest.requireActual('expo-constants'),
  __esModule: true,
  default: { expoConfig: jest.requireActual('../../app.config').default },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('react-native-safe-area-context', () => {
  // A phone with the system's three buttons.
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 40, right: 0, bottom: 48, left: 0 },
  };
  const library = jest.requireActual('react-native-safe-area-context');
  const SafeAreaProvider = (props: object) => library.SafeAreaProvider({ ...props, initialMetrics: metrics });
  return { ...library, SafeAreaProvider };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-maps', () => 'MapView');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-secure-store', () => {
  const { getItem, setItem, removeItem } = require('@react-native-async-storage/async-storage');
  return { getItemAsync: getItem, setItemAsync: setItem, deleteItemAsync: removeItem };
});
jest.mock('expo-audio', () => require('./audioDouble'));
jest.mock('expo-video', () => require('./videoDouble'));
jest.mock('expo-camera', () => ({
  CameraView: 'CameraView',
  Camera: { requestCameraPermissionsAsync: async () => ({ granted: true }) },
}));
jest.mock('expo-contacts', () => ({
  ContactField: {},
  Contact: { getAllDetails: jest.fn(async () => []) },
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));
jest.mock('expo-mail-composer', () => ({
  isAvailableAsync: jest.fn(async () => true),
  composeAsync: jest.fn(),
}));
jest.mock('expo-sms', () => ({ isAvailableAsync: jest.fn(async () => true), sendSMSAsync: jest.fn() }));
jest.mock('expo-sharing', () => ({ isAvailableAsync: async () => false }));
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ granted: true }),
}));
jest.mock('expo-device', () => ({ __esModule: true, isDevice: false }));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { MAX: 7 },
  SchedulableTriggerInputTypes: { DATE: 'date', TIME_INTERVAL: 'timeInterval' },
  setNotificationHandler() {},
  setNotificationChannelAsync: jest.fn(),
  getPermissionsAsync: jest.fn(async () => ({ status: 'undetermined' })),
  requestPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
  getExpoPushTokenAsync: jest.fn(async () => ({ data: 'relay' })),
  getDevicePushTokenAsync: async () => ({ data: 'native' }),
  scheduleNotificationAsync: jest.fn(),
  cancelScheduledNotificationAsync: async () => {},
  getAllScheduledNotificationsAsync: async () => [],
  setBadgeCountAsync: async () => true,
  getLastNotificationResponse: jest.fn(),
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
}));
jest.mock('expo-linking', () => ({
  ...jest.requireActual('expo-linking'),
  getLinkingURL: jest.fn(() => null),
  addEventListener: jest.fn(() => ({ remove() {} })),
}));
