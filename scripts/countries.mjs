// Writes assets/countries.json: the names of the countries with a calling code, which Android's `Intl` can't give.
import { writeFileSync } from 'node:fs';
import { getCountries } from 'libphonenumber-js/mobile';

function namesIn(language) {
  const names = new Intl.DisplayNames(language, { type: 'region' });
  return Object.fromEntries(getCountries().map((country) => [country, names.of(country)]));
}

writeFileSync(
  new URL('../assets/countries.json', import.meta.url),
  `${JSON.stringify({ en: namesIn('en'), de: namesIn('de') })}\n`,
);
