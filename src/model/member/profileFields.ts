import { Interest, Language, PersonalityTrait, Religion, Zodiac } from '@/api/enums';
import type { ProfileInput } from '@/api/types';
import type { Maybe } from '@/model/maybe';
import { inEnglish, type TextKey, type Translate } from '@/model/translate';
import {
  alcoholHabitString,
  beardString,
  chipEnumAsString,
  etnicityString,
  eyeColorString,
  genderPluralString,
  genderString,
  hairColorString,
  hereToString,
  kidsStatusString,
  lengthString,
  livingString,
  relationshipStatusString,
  sexualityString,
  smokingHabitString,
  tattooString,
  weightString,
} from './labels';

/** The fields with one answer, by their heading and in the order of the editor and the member card. */
export const fieldGroups = {
  appearance: ['length', 'weight', 'eyeColor', 'hairColor', 'beard', 'tattoo'],
  // prettier-ignore
  personal: [
    'gender', 'etnicity', 'religion', 'zodiac', 'relationshipStatus', 'sexuality', 'smoking', 'alcohol', 'kids',
    'living',
  ],
} as const;

export type FieldGroup = keyof typeof fieldGroups;
export type MeasureKey = keyof typeof measures;
export type ChoiceKey = Exclude<(typeof fieldGroups)[FieldGroup][number], MeasureKey> | 'hereTo';
export type ListKey = 'lookingFor' | 'personality' | 'interests' | 'languages';
export type FieldKey = MeasureKey | ChoiceKey | ListKey;

type Item<Answer> = Answer extends readonly (infer Value)[] ? Value : Answer;
/** One value of a field; of a list, one entry. */
export type FieldValue<Key extends FieldKey> = Item<NonNullable<ProfileInput[Key]>>;
type Answers = { [Key in FieldKey]?: Maybe<FieldValue<Key> | readonly FieldValue<Key>[]> };

type ProfileField<Value> = {
  title: TextKey;
  /** Where the people filter words it differently. */
  filterTitle?: TextKey;
  /** In the schema's order, with "UNDISCLOSED" where there is one. */
  values: readonly Value[];
  label: (value: Maybe<Value>, t?: Translate) => string;
  /** Follows a label that would say too little on a chip: "Brown hair". */
  noun?: TextKey;
  /** How many entries the editor lets a list have. */
  limit?: number;
  /** The member card leaves it out. */
  offCard?: boolean;
};

/** What the number picker is told. */
export const measures = {
  length: { suffix: 'cm', min: 90, max: 209 },
  weight: { suffix: 'kg', min: 30, max: 149 },
};

const measured = ({ min, max }: { min: number; max: number }, label: typeof lengthString) => ({
  values: Array.from({ length: max - min + 1 }, (_, step) => min + step),
  label,
});
const worded = <Label extends { values: unknown }>(
  label: Label,
): { values: Label['values']; label: Label } => ({
  values: label.values,
  label,
});
const spelled = <Value extends string>(vocabulary: Record<string, Value>) => ({
  values: Object.values(vocabulary),
  label: chipEnumAsString,
});

export const profileFields: { [Key in FieldKey]: ProfileField<FieldValue<Key>> } = {
  length: { title: 'Height', ...measured(measures.length, lengthString) },
  weight: { title: 'Weight', ...measured(measures.weight, weightString) },
  eyeColor: { title: 'Eye color', noun: 'eye color', ...worded(eyeColorString) },
  hairColor: { title: 'Hair', filterTitle: 'Hair color', noun: 'hair', ...worded(hairColorString) },
  beard: { title: 'Beard', ...worded(beardString) },
  tattoo: { title: 'Tattoos', filterTitle: 'Tattoo', ...worded(tattooString) },
  gender: { title: 'Gender', ...worded(genderString) },
  etnicity: { title: 'Etnicity', ...worded(etnicityString) },
  religion: { title: 'Religion', offCard: true, ...spelled(Religion) },
  zodiac: { title: 'Zodiac', offCard: true, ...spelled(Zodiac) },
  relationshipStatus: { title: 'Relation', ...worded(relationshipStatusString) },
  sexuality: { title: 'Sexuality', ...worded(sexualityString) },
  smoking: { title: 'Smoking', ...worded(smokingHabitString) },
  alcohol: { title: 'Alcohol', filterTitle: 'Alchohol', ...worded(alcoholHabitString) },
  kids: { title: 'Kids', ...worded(kidsStatusString) },
  living: { title: 'Living', ...worded(livingString) },
  hereTo: { title: "I'm here to", ...worded(hereToString) },
  lookingFor: { title: "I'm interested in", ...worded(genderPluralString) },
  personality: { title: 'Personality traits', limit: 5, ...spelled(PersonalityTrait) },
  interests: { title: 'Interests', limit: 10, ...spelled(Interest) },
  languages: { title: 'Languages', filterTitle: 'Speak', ...spelled(Language) },
};

/** Neither missing nor withheld, which for a measure is 0. */
export const isDisclosed = (value: unknown) => !!value && value !== 'UNDISCLOSED';

/** What the sign-up and the people filter let a member pick: all but "Prefer not to say". */
export const offeredValues = <Key extends FieldKey>(key: Key) =>
  profileFields[key].values.filter(isDisclosed);

/** The fields of a group that the member card shows. */
export const cardFields = (group: FieldGroup) =>
  fieldGroups[group].filter((key) => !profileFields[key].offCard);

function chipsOfField<Key extends FieldKey>(profile: Answers, key: Key, t: Translate) {
  const { label, noun } = profileFields[key];
  const none: FieldValue<Key>[] = [];
  const disclosed = none.concat(profile[key] ?? none).filter(isDisclosed);
  return disclosed.map((value) => (noun ? `${label(value, t)} ${t(noun)}` : label(value, t)));
}

/** The texts of the chips for what a member discloses in these fields; a list gives one for each entry. */
export const chipTexts = (profile: Maybe<Answers>, keys: readonly FieldKey[], t = inEnglish) =>
  keys.flatMap((key) => chipsOfField(profile ?? {}, key, t));
