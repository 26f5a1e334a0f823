import type { Location, Profile, User } from '@/api/types';
import { calculateAge, type DateLike } from '@/model/dates';
import type { Maybe, Some } from '@/model/maybe';
import { shorten } from '@/model/text/shorten';

type Person = Some<Profile, 'firstName' | 'lastName' | 'birthDate'>;
type Member = Some<User, 'admin' | 'username'> & { profile?: Maybe<Person> };
type Place = Some<Location, 'city' | 'county' | 'country'>;

/** Adds the separator, a space and the addition; where one of the two texts is missing the other stands alone. */
export const appendTextString = (base: Maybe<string>, addition: Maybe<string>, separator: string) =>
  [base, addition].filter(Boolean).join(`${separator} `);

export const getAgeForBirthdate = (birthDate: Maybe<DateLike>) => String(calculateAge(birthDate) ?? '');

export const getAge = (user: Maybe<Member>) => getAgeForBirthdate(user?.profile?.birthDate);

/** "Maria Lopez, 27", from the own profile. */
export function getMeName(profile: Maybe<Person>, username: Maybe<string>, hideAge?: Maybe<boolean>) {
  const name = appendTextString(profile?.firstName, profile?.lastName, '') || username;
  return appendTextString(name, hideAge ? '' : getAgeForBirthdate(profile?.birthDate), ',');
}

/** "Maria Lopez, 27"; an administrator goes by the username alone. */
export function getNameForUser(user: Maybe<Member>) {
  if (!user) return '';
  return user.admin ? user.username || 'Admin' : getMeName(user.profile, user.username || '!username');
}

export const getShortNameVars = (name: Maybe<string>, fallback: Maybe<string>, max?: number) =>
  shorten(name || fallback || '', max || 10);

export const getShortName = (user: Maybe<Member>, max?: number) =>
  getShortNameVars(user?.profile?.firstName, user?.username, max);

/** "[maria88] Maria" */
export const getUsernameAndName = (user: Maybe<Member>) =>
  appendTextString(user?.username && `[${user.username}]`, user?.profile?.firstName, '');

/** "Lyon, Rhone, France" */
export function getLocationString(user: Maybe<{ profile?: Maybe<{ location?: Maybe<Place> }> }>) {
  const { city, county, country } = user?.profile?.location ?? {};
  return appendTextString(appendTextString(city, county, ','), country, ',');
}
