import { checkMessage } from './checkMessage';

const tooShort = { objection: 'Too short message. Minimum 10 characters required.' };
const tooLong = { objection: 'Too long message. Maximum 500 characters allowed.' };

test.each([
  ['nine characters between blanks', ' \n123456789  ', tooShort],
  ['ten characters', '1234567890', { message: '1234567890' }],
  ['runs of any white space', 'one \t\u00a0two\n\nthree\nfour', { message: 'one two three\nfour' }],
  ['what folds to 500', `${'a'.repeat(498)}    b`, { message: `${'a'.repeat(498)} b` }],
  ['501 characters', 'a'.repeat(501), tooLong],
])('%s', (_case, typed, checked) => {
  expect(checkMessage(typed)).toEqual(checked);
});
