import { createStore, type StoreApi } from 'zustand';
import { storage } from '@/device/data/storage';
import { appLogger } from '@/device/log';
import { createSelectors } from './createSelectors';
import { onReset } from './reset';

type Setters<Data> = {
  [Field in keyof Data & string as `set${Capitalize<Field>}`]: (value: Data[Field]) => void;
};
type Update<Data> = (change: Partial<Data>) => void;

/**
 * Settings kept on the device as one JSON document. Every field gets a setter (`theme`, `setTheme`);
 * `restored` turns true once the stored document has been read, or could not be.
 */
export function createDeviceStore<Data extends object, Actions extends object = object>(
  key: string,
  defaults: Data,
  actions?: (update: Update<Data>, current: () => Data) => Actions,
) {
  type State = Data & Setters<Data> & Actions & { restored: boolean };
  const fields = Object.keys(defaults);
  const dataOf = (record: object) =>
    Object.fromEntries(Object.entries(record).filter(([field]) => fields.includes(field)));

  // Held back while the document is being read, so that neither they nor the stored values are lost.
  let earlyChanges: object | undefined;
  let writing = Promise.resolve();

  function save() {
    const document = JSON.stringify({ state: dataOf(store.getState()), version: 0 });
    writing = writing
      .then(() => storage.setItem(key, document))
      .catch((error) => appLogger.error(`Could not write ${key}`, error));
  }

  function update(change: object) {
    store.setState((state) => ({ ...state, ...change }));
    if (store.getState().restored) save();
    else earlyChanges = { ...earlyChanges, ...change };
  }

  const setters = Object.fromEntries(
    fields.map((field) => [
      `set${field.charAt(0).toUpperCase()}${field.slice(1)}`,
      (value: unknown) => update({ [field]: value }),
    ]),
  );
  const store: StoreApi<State> = createStore(
    () =>
      ({ ...defaults, ...setters, ...actions?.(update, () => store.getState()), restored: false }) as State,
  );

  void readState(key).then((stored) => {
    store.setState((state) => ({ ...state, ...dataOf(stored), ...earlyChanges, restored: true }));
    if (earlyChanges) save();
  });

  onReset(() => store.setState({ ...store.getInitialState(), restored: true }));

  return createSelectors(store);
}

async function readState(key: string): Promise<object> {
  try {
    return JSON.parse((await storage.getItem(key)) ?? '{}').state ?? {};
  } catch (error) {
    appLogger.error(`Could not read ${key}`, error);
    return {};
  }
}
