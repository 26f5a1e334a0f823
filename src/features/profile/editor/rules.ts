import type { MeProfile } from '@/api/types';
import type { Maybe, Some } from '@/model/maybe';

const lengthOf = (value: Maybe<string | readonly unknown[]>) => value?.length ?? 0;

export const nameCompleted = (profile: Maybe<Some<MeProfile, 'firstName' | 'lastName'>>) =>
  lengthOf(profile?.firstName) >= 2 && lengthOf(profile?.lastName) >= 3;

export const descriptionCompleted = (description: Maybe<string>) => lengthOf(description) > 50;

export const locationCompleted = (location: MeProfile['location'] | undefined) =>
  Boolean(location?.city && location.county && location.country);

/** Tested on a text whose emoji are colon codes, which is how they pass. */
export const DESCRIPTION_PATTERN = "^[a-zA-Z0-9 åäöÅÄÖ'?:() \n.,&'?!+*_:@/-]*$";

/** Why the AI has too little to write from, if it has. */
export function objectionToAi(profile: Maybe<Some<MeProfile, 'interests' | 'languages'>>) {
  if (lengthOf(profile?.interests) < 3) return 'You need to select at least 3 interests to use this feature.';
  if (lengthOf(profile?.languages) < 1) return 'You need to select at least 1 language to use this feature.';
  return undefined;
}

export const normalizeName = (name: string) => name.trim().replace(/\s{2,}/g, ' ');

const hasInvalidCharacters = (name: string) => /[^a-z0-9 ]/i.test(name);

/** The first rule that the names break. Either may be empty. */
export function objectionToNames(firstName: string, lastName: string) {
  if (hasInvalidCharacters(firstName)) return 'Invalid characters in first name.';
  if (hasInvalidCharacters(lastName)) return 'Invalid characters in last name.';
  if (firstName.length === 1) return 'First name must be at least 2 characters long.';
  if (lastName.length === 1) return 'Last name must be at least 2 characters long.';
  return undefined;
}
