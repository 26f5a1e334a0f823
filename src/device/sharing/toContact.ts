import type { AddressBookEntry, Contact } from './contacts.types';

function digitsOf(number: string) {
  const digits = number.replace(/\D/g, '');
  return digits && /^[\s(]*\+/.test(number) ? `+${digits}` : digits;
}

export const toContact = ({ id, fullName, emails, phones }: AddressBookEntry): Contact => ({
  id,
  name: fullName ?? '',
  emails: emails?.map(({ address }) => ({ email: address })) ?? [],
  phoneNumbers: phones?.map(({ number }) => ({ digits: digitsOf(number ?? '') })) ?? [],
});
