import { descriptionCompleted, nameCompleted, normalizeName, objectionToAi, objectionToNames } from './rules';

test.each([
  ['', '', undefined],
  ['Jo', 'van 2', undefined],
  ['é', '!', 'Invalid characters in first name.'],
  ['J', 'Müller', 'Invalid characters in last name.'],
  ['J', 'K', 'First name must be at least 2 characters long.'],
  ['', 'K', 'Last name must be at least 2 characters long.'],
])('the names "%s" and "%s"', (first, last, objection) => {
  expect(objectionToNames(first, last)).toBe(objection);
});

test('a name loses its outer and its doubled blanks', () => {
  expect(normalizeName('  Anna \n\n Lena ')).toBe('Anna Lena');
});

test('a last name is complete with three characters, a description with fifty-one', () => {
  expect(['Li', 'Lin'].map((lastName) => nameCompleted({ firstName: 'Jo', lastName }))).toEqual([
    false,
    true,
  ]);
  expect([50, 51].map((length) => descriptionCompleted('a'.repeat(length)))).toEqual([false, true]);
});

test('the AI asks for interests before it asks for a language', () => {
  expect(objectionToAi(null)).toMatch('3 interests');
  expect(objectionToAi({ interests: ['TEA', 'CATS'], languages: [] })).toMatch('3 interests');
  expect(objectionToAi({ interests: ['TEA', 'CATS', 'GYM'], languages: [] })).toMatch('1 language');
});
