import { create } from 'zustand';
import { storage } from '@/device/data/storage';
import { appLogger } from '@/device/log';

const SUFFIX = '-storage';
export type StoreKey = `${string}${typeof SUFFIX}`;
export type StoredFields = Record<string, unknown>;

/** The fields of a stored document; none if it is missing or broken. */
export function fieldsOf(document: string | null): StoredFields {
  try {
    return { ...JSON.parse(document ?? '{}').state };
  } catch (error) {
    appLogger.error('A stored document is broken', error);
    return {};
  }
}

function unreadable(error: unknown) {
  appLogger.error('Could not read the storage', error);
  return null;
}

async function readDocuments() {
  const keys = (await storage.getAllKeys().catch(unreadable)) ?? [];
  const read = async (key: string) => [key, await storage.getItem(key).catch(unreadable)] as const;
  return new Map(await Promise.all(keys.filter((key) => key.endsWith(SUFFIX)).map(read)));
}

let documents: Map<string, string | null> | undefined;
const waiting: (() => void)[] = [];

/** Whether every store holds what the device has kept. */
export const useStoresRestored = create(() => false);

// All documents are read at the start, so that a store whose code loads later is restored as it is made.
export const storesRestored = readDocuments().then((found) => {
  documents = found;
  waiting.forEach((restore) => restore());
  useStoresRestored.setState(true);
});

/** Hands over what the app's last run left under a key: at once, if the documents have been read. */
export function whenRead(key: StoreKey, then: (fields: StoredFields) => void) {
  const restore = () => then(fieldsOf(documents?.get(key) ?? null));
  if (documents) restore();
  else waiting.push(restore);
}
