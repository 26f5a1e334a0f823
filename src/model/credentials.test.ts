import { isEmailAddress, validatePassword } from './credentials';

test.each([
  ['Abcdefgh12', []],
  ['Abcdefgh1', ['min']],
  [`A1${'b'.repeat(98)}`, []],
  [`A1${'b'.repeat(99)}`, ['max']],
  ['abcdefgh12', ['uppercase']],
  ['Äbcdefgh12', ['uppercase']],
  ['ABCDEFGH12', ['lowercase']],
  ['Abcdefghij', ['digits']],
  ['Abcdefgh12 ', ['spaces']],
  ['Abcde\tfgh12', ['spaces']],
  ['', ['min', 'uppercase', 'lowercase', 'digits']],
])('the password "%s" breaks %j', (password, broken) => {
  expect(validatePassword(password)).toEqual(broken);
});

test.each([
  ['ada@example.org', true],
  ['ADA.b_c%d+e-1@Mail-1.EXAMPLE.ORG', true],
  [' ada@example.org', false],
  ['ada@example.org ', false],
  ['ada@example.o', false],
  ['ada@example', false],
  ['@example.org', false],
])('"%s" is an address: %s', (text, valid) => {
  expect(isEmailAddress(text)).toBe(valid);
});
