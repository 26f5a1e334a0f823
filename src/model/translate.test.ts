import { fill, phrase } from './translate';

test.each([
  ['Hi {{1}}, Welcome to {{2}}!', ['{{2}} $&', 'Talvoren'], 'Hi {{2}} $&, Welcome to Talvoren!'],
  ['{{2}}: {{1}} von {{1}}', [0, 'Fotos'], 'Fotos: 0 von 0'],
  ['{{1}} and {{2}}', ['One'], 'One and {{2}}'],
])('%j filled with %j reads %j', (text, values, filled) => {
  expect(fill(text, ...values)).toBe(filled);
});

test.each<[Record<string, string>, string]>([
  [{}, 'Active 5m ago'],
  [{ Active: 'Aktif', ago: 'önce' }, 'Aktif 5m önce'],
  [{ Active: 'Aktiv', 'Active {{1}} ago': 'Aktiv vor {{1}}' }, 'Aktiv vor 5m'],
])('with the texts %j the phrase reads "%s"', (texts, read) => {
  expect(phrase((key) => texts[key] ?? key, 'Active {{1}} ago', '5m')).toBe(read);
});
