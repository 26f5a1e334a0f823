import { Interest, PersonalityTrait } from '@/api/enums';
import { chipEnumAsString } from '@/model/member/labels';
import { inEnglish } from '@/model/translate';
import { chipLines } from './chipLines';

test('the facts come in their lines, and of traits and interests the first three', () => {
  const lines = chipLines(
    {
      sexuality: 'HETERO',
      relationshipStatus: 'SINGLE',
      gender: 'MAN',
      etnicity: 'HISPANIC',
      weight: 80,
      length: 182,
      eyeColor: 'HAZEL',
      hairColor: 'BROWN',
      tattoo: 'ONE',
      personality: Object.values(PersonalityTrait).slice(0, 4),
      interests: Object.values(Interest).slice(0, 5),
    },
    inEnglish,
  );
  const firstThree = (values: Record<string, string>) =>
    Object.values(values)
      .slice(0, 3)
      .map((value) => chipEnumAsString(value));
  expect(lines).toEqual([
    ['Heterosexual', 'Single'],
    ['Man', 'Hispanic'],
    [
      '80 kg',
      '182 cm',
      'Hazel eye color',
      'Brown hair',
      'One tattoo',
      ...firstThree(PersonalityTrait),
      ...firstThree(Interest),
    ],
  ]);
});

test('of what is withheld only the gender has a chip', () => {
  const withheld = {
    gender: 'UNDISCLOSED',
    sexuality: 'UNDISCLOSED',
    tattoo: 'UNDISCLOSED',
    weight: 0,
  } as const;
  expect(chipLines(withheld, inEnglish)).toEqual([['Prefer not to say']]);
  expect(chipLines({}, inEnglish)).toEqual([]);
});
