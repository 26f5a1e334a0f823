import { useEffect, useState } from 'react';
import { STAND_IN_ORIGIN } from '@/core/addresses';
import { appLogger } from '@/device/log';
import { readContacts } from '@/device/sharing/contacts';
import type { Contact } from '@/device/sharing/contacts.types';

type Reading = { contacts: Contact[]; loading?: boolean; error?: Error };

const BEGUN: Reading = { contacts: [], loading: true };

async function read(): Promise<Reading> {
  try {
    return { contacts: await readContacts(STAND_IN_ORIGIN) };
  } catch (error) {
    appLogger.error('Could not read the contacts', error);
    return { contacts: [], error: new Error('Your contacts could not be read.') };
  }
}

/** The address book, read once. Without the permission it is empty. */
export function useContacts() {
  const [reading, setReading] = useState(BEGUN);
  useEffect(() => {
    if (reading.loading) void read().then(setReading);
  }, [reading.loading]);
  return { ...reading, retry: () => setReading(BEGUN) };
}
