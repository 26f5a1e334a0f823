import { fill } from './translate';

test.each([
  ['Hi {{1}}, Welcome to {{2}}!', ['{{2}} $&', 'Talvoren'], 'Hi {{2}} $&, Welcome to Talvoren!'],
  ['{{2}}: {{1}} von {{1}}', [0, 'Fotos'], 'Fotos: 0 von 0'],
  ['{{1}} and {{2}}', ['One'], 'One and {{2}}'],
])('%j filled with %j reads %j', (text, values, filled) => {
  expect(fill(text, ...values)).toBe(filled);
});
