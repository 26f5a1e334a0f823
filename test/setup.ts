import '@testing-library/jest-dom';
import { configure, getConfig } from '@testing-library/react';
import './listLayout';
import './noTimeLimits';
import './styles';

if ('standIn' in globalThis) require('./clock');

configure(({ getElementError }) => ({
  asyncUtilTimeout: 10_000,
  // A wait looks many times, and prints the page itself if it gives up.
  getElementError: (message, page) =>
    Reflect.get(getConfig(), '_disableExpensiveErrorDiagnostics')
      ? Object.assign(new Error(message ?? ''), { name: 'TestingLibraryElementError' })
      : getElementError(message, page),
}));
// Tests wait for what a member would see, against a real server: no update is wrapped in `act`.
beforeEach(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

// Doubles for what the device gives and jsdom doesn't.
window.matchMedia = (media) =>
  Object.assign(new EventTarget(), {
    media,
    // jsdom plays no animation, so a view that enters by one would stay hidden.
    matches: media.includes('prefers-reduced-motion'),
    onchange: null,
    addListener() {},
    removeListener() {},
  });
window.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
// Never idle, so a test loads only the screens that it opens.
window.requestIdleCallback = () => 0;
Object.assign(Element.prototype, {
  setPointerCapture() {},
  releasePointerCapture() {},
  hasPointerCapture: () => false,
});
Object.assign(HTMLMediaElement.prototype, { play: async () => {}, pause() {}, load() {} });
Object.defineProperties(document.documentElement, {
  clientWidth: { value: 390 },
  clientHeight: { value: 844 },
});

// Babel swaps the name in imports only, and the recycled list comes compiled.
jest.mock('react-native', () => require('react-native-web'));
jest.mock('expo-font', () => ({
  isLoaded: () => true,
  loadAsync: async () => {},
  useFonts: () => [true, null],
}));
jest.mock('@/device/log');
jest.mock('@/device/views/SystemMap', () => jest.requireActual('./mapDouble'));
jest.mock('@/device/views/web/HtmlFrame', () => jest.requireActual('./captchaDouble'));
jest.mock('@/device/views/LottiePlayer', () => ({ LottiePlayer: () => null }));
jest.mock('expo-constants', () => ({ expoConfig: jest.requireActual('../app.config').default }));

const { warn } = console;
console.warn = (message, ...values) => {
  if (!/Reduced motion setting is enabled|Non-serializable values/.test(String(message)))
    warn(message, ...values);
};
