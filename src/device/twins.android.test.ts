import { googleAccounts } from '@server/world/account/accounts';
import { standIn } from '@test/android/bed';
import { createAudioPlayer } from 'expo-audio';
import { ImageManipulator } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { openAuthSessionAsync } from 'expo-web-browser';
import { NativeModules } from 'react-native';
import { postForm } from './data/postForm';
import { mediaPicker } from './media/mediaPicker';
import { playOnce } from './media/soundPlayer';
import { promptGoogle } from './signIn/googleSignIn';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));
jest.mock('expo-crypto', () => {
  const { createHash, randomFillSync } = require('node:crypto');
  return {
    ...jest.requireActual('expo-crypto'),
    getRandomValues: randomFillSync,
    digestStringAsync: async (_algorithm: string, text: string) =>
      createHash('sha256').update(text).digest('base64'),
  };
});
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  getMediaLibraryPermissionsAsync: jest.fn(),
  requestMediaLibraryPermissionsAsync: jest.fn(),
}));

test.each([
  ['a phone on its cable', 'http://localhost:4101/index.bundle?platform=android', 'localhost:4100'],
  ['a phone on the network', 'http://192.168.1.7:5001/index.bundle', '192.168.1.7:5000'],
  ['a debug build that carries its code', 'assets://index.android.bundle', '10.0.2.2:4100'],
])('%s finds the stand-in server', (_who, scriptURL, domain) => {
  jest.isolateModules(() => {
    const { NativeModules: modules }: { NativeModules: typeof NativeModules } = require('react-native');
    modules.SourceCode.getConstants = () => ({ scriptURL });
    expect(require('./standIn').standInDomain).toBe(domain);
  });
});

test('a release build looks for no stand-in server', () => {
  jest.isolateModules(() => {
    Object.assign(globalThis, { __DEV__: false });
    const { standInDomain } = require('./standIn');
    Object.assign(globalThis, { __DEV__: true });
    expect(standInDomain).toBe('');
  });
});

describe("Google's prompt", () => {
  /** The member chooses an account in the system's browser, which returns to the app. */
  function choose(account: string, onTheWay = (url: string) => url) {
    jest.mocked(openAuthSessionAsync).mockImplementation(async (page) => {
      const { headers } = await fetch(page, {
        method: 'POST',
        body: `account=${account}`,
        redirect: 'manual',
      });
      return { type: 'success', url: onTheWay(headers.get('location') ?? '') };
    });
    return promptGoogle(standIn.url);
  }

  test('trades its code for a token', async () => {
    expect(await choose(googleAccounts.known)).toEqual({ type: 'success', accessToken: expect.any(String) });
  });

  test('tells why an account is refused', async () => {
    const description = expect.stringContaining('not allowed');
    expect(await choose(googleAccounts.failing)).toEqual({ type: 'error', description });
  });

  test('refuses the answer to another sign-in', async () => {
    const answer = await choose(googleAccounts.known, (url) => url.replace('state=', 'state=other'));
    expect(answer.type).toBe('error');
  });
});

test('a form has its file last, and fails only without an answer', async () => {
  const request = {
    open() {},
    send: jest.fn(),
    onload() {},
    onerror() {},
    status: 403,
    responseText: 'Expired',
  };
  Object.assign(globalThis, {
    XMLHttpRequest: jest.fn(() => request),
    FormData: require('react-native/Libraries/Network/FormData').default,
  });
  const file = { uri: 'file:///cache/a.jpg', name: 'a.jpg', type: 'image/jpeg' };
  const post = () => postForm(standIn.url, [{ key: 'policy', value: 'signed' }], file);

  const refused = post();
  request.onload();
  expect(await refused).toEqual({ status: 403, text: 'Expired' });
  expect(request.send.mock.lastCall[0].getParts()).toMatchObject([
    { fieldName: 'policy', string: 'signed' },
    { fieldName: 'file', uri: file.uri, headers: { 'content-type': 'image/jpeg' } },
  ]);

  const lost = post();
  request.onerror();
  await expect(lost).rejects.toThrow();
});

test('the library asks only for a permission that it lacks, and a cancelled pick gives nothing', async () => {
  const picker = ImagePicker as unknown as Record<keyof typeof ImagePicker, jest.Mock>;
  picker.getMediaLibraryPermissionsAsync
    .mockResolvedValueOnce({ granted: true })
    .mockResolvedValue({ granted: false });
  picker.requestMediaLibraryPermissionsAsync.mockResolvedValue({ granted: false });
  picker.launchImageLibraryAsync.mockResolvedValue({ canceled: true, assets: null });

  expect(await mediaPicker.permit('libraryWrite')).toBe(true);
  expect(await mediaPicker.permit('libraryWrite')).toBe(false);
  expect(picker.requestMediaLibraryPermissionsAsync).toHaveBeenCalledTimes(1);
  expect(await mediaPicker.chooseImage({ crop: jest.fn(), aim: jest.fn(), maxSize: 0 })).toBeUndefined();
});

test('a photo is uploaded from a copy without its tags', async () => {
  const picked = { uri: 'file:///cache/picked.png', fileName: 'Home.png', width: 3, height: 4 };
  jest.mocked(ImagePicker.launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [picked] });
  const saveAsync = jest.fn(async () => ({ uri: 'file:///cache/drawn.png' }));
  const release = jest.fn();
  const renderAsync = async () => ({ saveAsync, release });
  (ImageManipulator.manipulate as jest.Mock).mockReturnValue({ renderAsync, release });

  const photo = await mediaPicker.chooseImage({ crop: jest.fn(), aim: jest.fn(), maxSize: 0 });
  expect(photo).toEqual({ uri: 'file:///cache/drawn.png', fileName: 'Home.png' });
  expect(ImageManipulator.manipulate).toHaveBeenCalledWith(picked.uri);
  expect(saveAsync).toHaveBeenCalledWith({ compress: 0.8, format: 'png' });
});

test.each([{ didJustFinish: true }, { error: 'No decoder' }])(
  'a player is released after %j',
  async (status) => {
    const player = { addListener: jest.fn(), play() {}, remove() {}, release: jest.fn() };
    (createAudioPlayer as jest.Mock).mockReturnValueOnce(player);
    const playing = playOnce(1);
    expect(player.release).not.toHaveBeenCalled();

    player.addListener.mock.lastCall[1](status);
    await Promise.allSettled([playing]);
    expect(player.release).toHaveBeenCalledTimes(1);
  },
);
