import { createStore, type StoreApi } from 'zustand';
import { storage } from '@/device/data/storage';
import { appLogger } from '@/device/log';
import { createSelectors } from './createSelectors';
import { type ChecksArgument, fittingFields } from './fieldChecks';
import { onReset } from './reset';
import { type StoreKey, whenRead } from './storedDocuments';

type Setters<Data> = {
  [Field in keyof Data & string as `set${Capitalize<Field>}`]: (value: Data[Field]) => void;
};
type Update<Data> = (change: Partial<Data>) => void;

/**
 * Settings kept on the device as one JSON document. Every field gets a setter (`theme`, `setTheme`).
 * A stored value is taken if it has its default's type (a text, where that is empty) or passes the field's check.
 */
export function createDeviceStore<Data extends object, Actions extends object = object>(
  key: StoreKey,
  defaults: Data,
  actions?: (update: Update<Data>, current: () => Data) => Actions,
  ...[checks]: ChecksArgument<Data>
) {
  type State = Data & Setters<Data> & Actions;
  const fields = Object.keys(defaults);
  const dataOf = (record: object) =>
    Object.fromEntries(Object.entries(record).filter(([field]) => fields.includes(field)));

  // Held back while the document is being read, so that neither they nor the stored values are lost.
  let earlyChanges: object | undefined;
  let restored = false;
  let writing = Promise.resolve();

  function save() {
    const document = JSON.stringify({ state: dataOf(store.getState()), version: 0 });
    writing = writing
      .then(() => storage.setItem(key, document))
      .catch((error) => appLogger.error(`Could not write ${key}`, error));
  }

  function update(change: object) {
    store.setState((state) => ({ ...state, ...change }));
    if (restored) save();
    else earlyChanges = { ...earlyChanges, ...change };
  }

  const setters = Object.fromEntries(
    fields.map((field) => [
      `set${field.charAt(0).toUpperCase()}${field.slice(1)}`,
      (value: unknown) => update({ [field]: value }),
    ]),
  );
  const store: StoreApi<State> = createStore(
    () => ({ ...defaults, ...setters, ...actions?.(update, () => store.getState()) }) as State,
  );

  whenRead(key, (stored) => {
    restored = true;
    store.setState((state) => ({ ...state, ...fittingFields(stored, defaults, checks), ...earlyChanges }));
    if (earlyChanges) save();
  });
  onReset(() => store.setState(store.getInitialState()));

  return createSelectors(store);
}
