import { findCountries, mobileNumberOf } from './countries';

test.each([
  ['0151 23456789', 'DE', '+4915123456789'],
  ['0151 23456789', 'SE', undefined],
  ['070-123 45 67', 'SE', '+46701234567'],
  ['+49 151 23456789', 'SE', '+4915123456789'],
  ['0049 151 23456789', 'SE', '+4915123456789'],
  ['030 901820', 'DE', undefined],
  ['', 'DE', undefined],
] as const)('"%s" in %s is sent as %s', (typed, country, number) => {
  expect(mobileNumberOf(typed, country)?.number).toBe(number);
});

test.each([
  [' germ', 'en', ['Germany']],
  ['germany', 'de', ['Deutschland']],
  ['oster', 'de', ['Österreich']],
  ['+49', 'sv', ['Germany']],
  ['358', 'en', ['Åland Islands', 'Finland']],
  ['atlantis', 'en', []],
])('"%s" finds in %s: %j', (search, lang, found) => {
  expect(findCountries(search, lang).map(({ name }) => name)).toEqual(found);
});
