/** `key` is null when the whole storage was emptied, `value` when the item was removed. */
export type StorageChange = { key: string | null; value: string | null };

// A phone runs the app once.
export const onStoredElsewhere = (_listener: (change: StorageChange) => void) => () => {};
export function restartApp() {}
