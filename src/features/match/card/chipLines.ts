import type { Profile } from '@/api/types';
import { genderString } from '@/model/member/labels';
import { chipTexts } from '@/model/member/profileFields';
import type { Translate } from '@/model/translate';

const FIRST_OF_A_LIST = 3;

/** The texts of a card's chips, line by line. Only the gender has a chip when it is withheld. */
export function chipLines(profile: Partial<Profile>, t: Translate) {
  const firstOf = (list: 'personality' | 'interests') =>
    chipTexts(profile, [list], t).slice(0, FIRST_OF_A_LIST);
  const lines = [
    chipTexts(profile, ['sexuality', 'relationshipStatus'], t),
    [genderString(profile.gender, t), ...chipTexts(profile, ['etnicity'], t)].filter(Boolean),
    [
      ...chipTexts(profile, ['weight', 'length', 'eyeColor', 'hairColor', 'tattoo'], t),
      ...firstOf('personality'),
      ...firstOf('interests'),
    ],
  ];
  return lines.filter((line) => line.length > 0);
}
