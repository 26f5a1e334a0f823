import { cutText, getShortString, shorten } from './shorten';

test.each([
  ['abcdef', 'abcdef'],
  ['abcdefg', 'abcde...'],
  ['abc😀de', 'abc😀...'],
  ['abcd😀e', 'abcd...'],
  ['abc👍🏽', 'abc...'],
  ['abcd❤️e', 'abcd...'],
  ['abc🇩🇪', 'abc...'],
  ['a👨‍👩‍👧', 'a...'],
  ['abcd1️⃣', 'abcd...'],
  ['abcd𝒜e', 'abcd...'],
])('%s within 6 units is %s', (text, short) => {
  expect(shorten(text, 6)).toBe(short);
});

test('the usual limit is 11', () => {
  expect(getShortString('12345678901')).toBe('12345678901');
  expect(getShortString('123456789012', 0)).toBe('1234567890...');
});

test.each([
  ['ab', 'ab'],
  ['abcde', 'abcd'],
  ['ab😀', 'ab😀'],
  ['abc😀', 'abc'],
  ['ab👍🏽', 'ab'],
])('%s cut to 4 units is %s', (text, cut) => {
  expect(cutText(text, 4)).toBe(cut);
});
