/*
 * Makes up an address book of 400 contacts and serves it as JSON. Each entry starts complete and
 * then loses or changes details according to its place, and the list is sorted by name at the end.
 */
import type { AddressBookEntry } from '../../src/device/sharing/contacts.types';
import { json, type Route } from '../http/route';
import { createDice, type Dice } from '../world/seed/dice';
import { lastNames, mensNames, womensNames } from '../world/seed/words';

export const ADDRESS_BOOK_PATH = '/address-book';

/** Real address books are untidy: every so many entries has one of these. */
const oddities: [every: number, Partial<AddressBookEntry>][] = [
  [5, { emails: [] }],
  [7, { phones: [] }],
  [11, { phones: [{ number: 'ask at the desk' }] }],
  [13, { id: undefined }],
  [31, { emails: [{}] }],
];

function sampleEntry(dice: Dice, place: number): AddressBookEntry {
  const names = [dice.one([...womensNames, ...mensNames]), dice.one(lastNames)];
  // The place keeps the addresses of two people with the same name apart.
  const mailbox = `${names.join('.').toLowerCase()}${place}`;
  const line = `555-01${dice.between(10, 99)}`;
  const entry = {
    id: `contact-${place}`,
    fullName: names.join(' '),
    emails: [{ address: `${mailbox}@home.example` }, { address: `${mailbox}@work.example` }],
    phones: [{ number: `${dice.one(['+1 ', ''])}(${dice.between(201, 989)}) ${line}` }],
  };
  // `Object.assign` skips the `false` of oddities that don't apply. Later ones win: entry 35 has
  // neither emails nor phones, while entry 77 ends with the unusable number. Places must start at
  // 1, since 0 would match every oddity.
  return Object.assign(entry, ...oddities.map(([every, oddity]) => place % every === 0 && oddity));
}

export function sampleAddressBook(size: number) {
  const dice = createDice(size);
  const entries = Array.from({ length: size }, (_, index) => sampleEntry(dice, index + 1));
  return entries.sort((a, b) => `${a.fullName}`.localeCompare(`${b.fullName}`));
}

/** What a browser has in place of the phone's contacts. */
export const addressBookRoutes: Route[] = [
  { method: 'GET', path: ADDRESS_BOOK_PATH, answer: () => json(sampleAddressBook(400)) },
];
