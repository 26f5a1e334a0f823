import { cardFields, chipTexts, offeredValues } from './profileFields';

const marked = (key: string) => `«${key}»`;

test('chips follow the order of their fields, and a colour is followed by its translated noun', () => {
  const profile = { tattoo: 'ONE', hairColor: 'RED', eyeColor: 'BLUE', weight: 70, length: 180 } as const;
  expect(chipTexts(profile, cardFields('appearance'), marked)).toEqual([
    '180 cm',
    '70 kg',
    '«Blue» «eye color»',
    '«Red» «hair»',
    '«One tattoo»',
  ]);
});

test.each([
  ['no profile', null],
  ['withheld answers', { length: 0, eyeColor: 'UNDISCLOSED', gender: 'UNDISCLOSED', interests: [] }],
  ['missing answers', { weight: null, hairColor: null, interests: null }],
  ['religion and zodiac', { religion: 'Hindu', zodiac: 'Leo' }],
] as const)('the card has no chip for %s', (_, profile) => {
  expect(chipTexts(profile, [...cardFields('appearance'), ...cardFields('personal'), 'interests'])).toEqual(
    [],
  );
});

test("a list gives one chip for each entry, in the member's order", () => {
  const profile = {
    interests: ['FOOD_AND_DRINK', 'CULTURE_AND_BOOKS'],
    personality: ['Adventurous'],
  } as const;
  expect(chipTexts(profile, ['personality', 'interests'])).toEqual([
    'Adventurous',
    'Food & drink',
    'Culture & books',
  ]);
});

test('withholding an answer is not offered as one', () => {
  expect(offeredValues('gender')).toEqual(['MAN', 'NON_BINARY', 'TRANSGENDER', 'WOMAN']);
});
