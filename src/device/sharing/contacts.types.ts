/** One record of the address book, in the platform's order of addresses and numbers. */
export type Contact = {
  id?: string;
  name: string;
  emails: { email?: string }[];
  phoneNumbers: { digits: string }[];
};

/** A record as the platform hands it over. */
export type AddressBookEntry = {
  id?: string;
  fullName?: string | null;
  emails?: { address?: string }[];
  phones?: { number?: string }[];
};

/** Asks for the permission, and gives nobody without it. A browser reads the sample at `origin`. */
export type ReadContacts = (origin: string) => Promise<Contact[]>;
