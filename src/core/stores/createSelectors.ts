import { type StoreApi, useStore } from 'zustand';

/**
 * Makes a store a hook with one selector a field: `useAuthStore('theme')` redraws when that field changes,
 * and only then. (The compiler would not see a hook in `use.theme()` and would freeze its first answer.)
 */
export function createSelectors<State>(store: StoreApi<State>) {
  const useField = <Field extends keyof State>(field: Field) => useStore(store, (state) => state[field]);
  return Object.assign(useField, store);
}
