import * as enums from '@/api/enums';
import * as labels from './labels';

const t = (key: string) => `‹${key}›`;

const tables = [
  ['HairColor', labels.hairColorString, enums.HairColor, ''],
  ['EyeColor', labels.eyeColorString, enums.EyeColor, ''],
  ['SmokingHabit', labels.smokingHabitString, enums.SmokingHabit, ''],
  ['AlcoholHabit', labels.alcoholHabitString, enums.AlcoholHabit, ''],
  ['KidsStatus', labels.kidsStatusString, enums.KidsStatus, ''],
  ['Beard', labels.beardString, enums.Beard, ''],
  ['Tattoo', labels.tattooString, enums.Tattoo, ''],
  ['Living', labels.livingString, enums.Living, ''],
  ['Etnicity', labels.etnicityString, enums.Etnicity, ''],
  ['Gender', labels.genderString, enums.Gender, ''],
  ['Gender', labels.genderPluralString, enums.Gender, ''],
  ['RelationshipStatus', labels.relationshipStatusString, enums.RelationshipStatus, ''],
  ['Sexuality', labels.sexualityString, enums.Sexuality, ''],
  ['HereTo', labels.hereToString, enums.HereTo, ''],
  ['MeetType', labels.meetTypeString, enums.MeetType, 'Unheard'],
  ['MeetWhen', labels.meetWhenString, enums.MeetWhen, 'Unheard'],
  ['PostAudience', labels.postAudienceString, enums.PostAudience, '‹Public›'],
  ['Ai_Mode', labels.aiModeString, enums.Ai_Mode, '‹Fun›'],
] as const;

test.each(tables)(
  '%s is offered in the order of the schema, and copes with a new value',
  (_, label, schema, other) => {
    expect(label.values).toEqual(Object.values(schema));
    expect(label('Unheard' as never, t)).toBe(other);
  },
);

test.each([
  [labels.genderString('NON_BINARY'), 'Non-binary'],
  [labels.beardString('UNDISCLOSED', t), '‹Prefer not to say›'],
  [labels.hereToString('CHAT', t), "😎 ‹I'm here to chat›"],
  [labels.chipEnumAsString('CULTURE_AND_BOOKS', t), '‹Culture & books›'],
  [labels.chipEnumAsString('HATE_SPEECH'), 'Hate speech'],
  [labels.chipEnumAsString('UNDISCLOSED', t), '‹Prefer not to say›'],
  [labels.chipEnumAsString('', t), ''],
  [labels.lengthString(181, t), '181 cm'],
  [labels.weightString(0, t), '‹Prefer not to say›'],
])('a label is translated once, without its emoji or unit: %j', (label, expected) => {
  expect(label).toBe(expected);
});
