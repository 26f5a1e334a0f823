import type { AddressBookEntry, ReadContacts } from './contacts.types';
import { toContact } from './toContact';

const TIME_LIMIT = 30_000;

/** A browser has no address book: the stand-in server has a sample. */
export const readContacts: ReadContacts = async (origin) => {
  const answer = await fetch(`${origin}/address-book`, { signal: AbortSignal.timeout(TIME_LIMIT) });
  if (!answer.ok) throw new Error(`The address book answered ${answer.status}.`);
  const entries: AddressBookEntry[] = await answer.json();
  return entries.map(toContact);
};
