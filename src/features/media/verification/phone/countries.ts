import names from '@assets/countries.json';
import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/mobile';

export type Country = { code: CountryCode; name: string; callingCode: string; flag: string };

/** A flag is its country's two letters, each moved to the regional indicators. */
const TO_INDICATOR = 0x1f1e6 - 'A'.charCodeAt(0);

const namesByLanguage: Partial<Record<string, Record<CountryCode, string>>> = names;

export const countryOf = (code: CountryCode, lang: string): Country => ({
  code,
  name: (namesByLanguage[lang] ?? names.en)[code],
  callingCode: `+${getCountryCallingCode(code)}`,
  flag: code.replace(/./g, (letter) => String.fromCodePoint(letter.charCodeAt(0) + TO_INDICATOR)),
});

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** By name, in the member's language or in English, or by calling code. Sorted by name. */
export function findCountries(search: string, lang: string) {
  const wanted = plain(search.trim());
  const fits = ({ code, name, callingCode }: Country) =>
    [name, names.en[code]].some((text) => plain(text).includes(wanted)) ||
    callingCode.startsWith(wanted.replace(/^(\+|00)?/, '+'));

  return getCountries()
    .map((code) => countryOf(code, lang))
    .filter(fits)
    .sort((a, b) => (plain(a.name) < plain(b.name) ? -1 : 1));
}

/** The number that can take a text message, if the typed text is one. A typed calling code outweighs the country. */
export function mobileNumberOf(typed: string, country: CountryCode) {
  const number = parsePhoneNumberFromString(typed, country);
  return number?.isValid() ? number : undefined;
}
