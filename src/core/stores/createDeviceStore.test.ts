import { wait } from '@/core/timers';
import { like, oneOf } from './fieldChecks';

type Data = {
  theme: string;
  count: number;
  sounds: Record<string, boolean>;
  seen: string[];
  lang: string | null;
  previews: boolean | undefined;
};
const defaults: Data = {
  theme: 'dark',
  count: 0,
  sounds: { click: false },
  seen: [],
  lang: null,
  previews: undefined,
};

/** A new start of the app, which begins to read the storage. `open` stands for loading a store's code. */
function start(beforehand?: (storage: typeof import('@/device/data/storage').storage) => void) {
  jest.resetModules();
  const { storage }: typeof import('@/device/data/storage') = require('@/device/data/storage');
  beforehand?.(storage);
  const { createDeviceStore }: typeof import('./createDeviceStore') = require('./createDeviceStore');
  const { storesRestored }: typeof import('./storedDocuments') = require('./storedDocuments');
  const open = () =>
    createDeviceStore(
      'test-storage',
      defaults,
      (update, current) => ({ add: () => update({ count: current().count + 1 }) }),
      { previews: like(true), theme: oneOf(['dark', 'pink', 'green']) },
    );
  return { open, storage, storesRestored };
}

const keep = (state: object) => localStorage.setItem('test-storage', JSON.stringify({ state }));
async function written() {
  await wait(0);
  return JSON.parse(localStorage.getItem('test-storage') ?? '');
}

beforeEach(() => localStorage.clear());

test.each([
  ['nothing', null, {}],
  ['a broken document', '{"state":', {}],
  ['a document that is null', 'null', {}],
  ['a document without state', '{"state":null}', {}],
  ['only some fields', '{"state":{"theme":"pink"},"version":0}', { theme: 'pink' }],
  ['fields that start empty', '{"state":{"lang":"de","previews":false}}', { lang: 'de', previews: false }],
  ['a map, which replaces the default one whole', '{"state":{"sounds":{}}}', { sounds: {} }],
  ['a field named like an operation', '{"state":{"add":1}}', {}],
  ['wrong types beside a right one', '{"state":{"lang":42,"previews":"no","count":3}}', { count: 3 }],
  ['a list for a map, and a map for a list', '{"state":{"sounds":[],"seen":{}}}', {}],
  ['null where a value must be', '{"state":{"sounds":null,"count":null}}', {}],
  ['a text that is none of the choices', '{"state":{"theme":"plaid"}}', {}],
])('restores from %s', async (_, document, taken) => {
  if (document) localStorage.setItem('test-storage', document);
  const { open, storesRestored } = start();
  const store = open();
  await storesRestored;
  const { theme, count, sounds, seen, lang, previews, add } = store.getState();
  expect({ theme, count, sounds, seen, lang, previews }).toEqual({ ...defaults, ...taken });
  expect(add).toBeInstanceOf(Function);
});

test.each(['getAllKeys', 'getItem'] as const)('starts with its defaults when %s fails', async (reading) => {
  keep({ count: 7 });
  const { open, storesRestored } = start((storage) =>
    jest.spyOn(storage, reading).mockRejectedValue(new Error('locked')),
  );
  await storesRestored;
  expect(open().getState()).toMatchObject(defaults);
});

test('a store whose code loads later never holds its defaults', async () => {
  keep({ theme: 'pink', count: 7 });
  const { open, storesRestored } = start();
  await storesRestored;
  const store = open();
  expect(store.getState().theme).toBe('pink');
  store.getState().add();
  expect((await written()).state).toMatchObject({ theme: 'pink', count: 8 });
});

test('writes the data alone, and the last change wins also after a failed write', async () => {
  const { open, storage, storesRestored } = start();
  await storesRestored;
  const store = open();
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
  store.getState().add();
  store.getState().add();
  store.getState().setTheme('green');
  expect(await written()).toEqual({ state: { ...defaults, theme: 'green', count: 2 }, version: 0 });
});

test('a change made while the document is being read costs neither itself nor the stored values', async () => {
  keep({ theme: 'pink', count: 7 });
  start().open().getState().setTheme('green');
  expect((await written()).state).toMatchObject({ theme: 'green', count: 7 });
});
