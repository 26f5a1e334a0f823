import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';
import type { ReadContacts } from './contacts.types';
import { toContact } from './toContact';

export const readContacts: ReadContacts = async () => {
  const { granted } = await requestPermissionsAsync();
  if (!granted) return [];
  const entries = await Contact.getAllDetails([
    ContactField.FULL_NAME,
    ContactField.EMAILS,
    ContactField.PHONES,
  ]);
  return entries.map(toContact);
};
