import { registerFontLoader } from './fontLoader.web';

afterEach(() => jest.useRealTimers());

test('a font counts as there only when it has come, if need be at the second attempt', async () => {
  jest.useFakeTimers();
  let come = () => {};
  const attempts = [
    () => Promise.reject(new Error('offline')),
    () => new Promise<void>((resolve) => (come = resolve)),
  ];
  Object.assign(globalThis, { FontFace: jest.fn(() => ({ load: () => attempts.shift()?.() })) });
  Object.assign(document, { fonts: new Set() });

  registerFontLoader();
  const { isLoaded, loadAsync } = jest.requireActual<typeof import('expo-font')>('expo-font');
  const loading = loadAsync({ Icons: '/icons.ttf' });
  await jest.advanceTimersByTimeAsync(2000);
  expect(isLoaded('Icons')).toBe(false);

  come();
  await loading;
  expect(isLoaded('Icons')).toBe(true);
});
