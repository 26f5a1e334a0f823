import { wait } from '@/core/timers';
import { storage } from '@/device/data/storage';
import { createDeviceStore } from './createDeviceStore';

const defaults = { theme: 'dark', count: 0, sounds: { click: false } as Record<string, boolean> };
const open = () =>
  createDeviceStore('test-storage', defaults, (update, current) => ({
    add: () => update({ count: current().count + 1 }),
  }));
const settled = () => wait(0);
const stored = () => JSON.parse(localStorage.getItem('test-storage') ?? '');

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['nothing', null, defaults],
  ['a broken document', '{"state":', defaults],
  ['a document without state', '{"state":null}', defaults],
  ['only some fields', '{"state":{"theme":"pink"},"version":0}', { ...defaults, theme: 'pink' }],
  ['a map, which replaces the default one whole', '{"state":{"sounds":{}}}', { ...defaults, sounds: {} }],
  ['a field named like an operation', '{"state":{"add":1}}', defaults],
])('restores from %s', async (_, document, expected) => {
  if (document) localStorage.setItem('test-storage', document);
  const store = open();
  expect(store.getState().restored).toBe(false);
  await settled();
  const { theme, count, sounds, restored, add } = store.getState();
  expect({ theme, count, sounds }).toEqual(expected);
  expect(restored).toBe(true);
  expect(add).toBeInstanceOf(Function);
});

test('counts as restored when the storage cannot be read', async () => {
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
  const store = open();
  await settled();
  expect(store.getState()).toMatchObject({ ...defaults, restored: true });
});

test('writes the data alone, and the last change wins also after a failed write', async () => {
  const store = open();
  await settled();
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
  store.getState().add();
  store.getState().add();
  store.getState().setTheme('green');
  await settled();
  expect(stored()).toEqual({ state: { ...defaults, theme: 'green', count: 2 }, version: 0 });
});

test('a change made while the document is being read costs neither itself nor the stored values', async () => {
  localStorage.setItem('test-storage', '{"state":{"theme":"pink","count":7}}');
  open().getState().setTheme('green');
  await settled();
  expect(stored().state).toMatchObject({ theme: 'green', count: 7 });
});
