import { translate } from '@/core/language/translations';
import { showToast } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { mailComposer, smsComposer } from '@/device/sharing/composers';
import type { Contact } from '@/device/sharing/contacts.types';
import type { TextKey } from '@/model/translate';
import { invitationMail, invitationSms } from './invitations';

/** A way to invite, with its tab. */
export type Channel = {
  label: TextKey;
  reaches: (contact: Contact) => boolean;
  /** The first of a contact's addresses or numbers, which may be empty. */
  addressOf: (contact: Contact) => string;
  isAvailable: () => Promise<boolean>;
  unavailable: { log: string; toast: TextKey };
  compose: (addresses: string[], username: string) => Promise<void>;
};

const email: Channel = {
  label: 'Email',
  reaches: ({ emails }) => emails.length > 0,
  addressOf: ({ emails }) => emails[0]?.email ?? '',
  isAvailable: mailComposer.isAvailable,
  unavailable: {
    log: 'Email not available',
    toast: 'Ohh no! It seems e-mail is currently not available on your device.',
  },
  compose: (addresses, username) => mailComposer.open(addresses, invitationMail(username, translate)),
};

const sms: Channel = {
  label: 'SMS',
  reaches: ({ phoneNumbers }) => phoneNumbers.length > 0,
  addressOf: ({ phoneNumbers }) => phoneNumbers[0]?.digits ?? '',
  isAvailable: smsComposer.isAvailable,
  unavailable: {
    log: 'SMS not available',
    toast: 'Ohh no! It seems SMS is currently not available on your device.',
  },
  compose: (numbers, username) =>
    smsComposer.open(numbers.filter(Boolean), invitationSms(username, translate)),
};

export const channels = { email, sms };

export const listedUnder = (channel: Channel, contacts: Contact[]) =>
  contacts.filter((contact) => contact.id && channel.reaches(contact));

/** Opens the channel's composer, filled in. The member sends from there. */
export async function invite(channel: Channel, contacts: Contact[], username: string) {
  try {
    if (await channel.isAvailable()) return await channel.compose(contacts.map(channel.addressOf), username);
    appLogger.info(channel.unavailable.log);
    showToast(channel.unavailable.toast, 'error');
  } catch (error) {
    appLogger.error('Could not open the composer', error);
  }
}
