import type { PeopleFilter, PeopleFilterInput } from '@/api/types';
import { FILTER_ENDS } from '@/model/member/activeFilters';
import type { FieldKey, FieldValue } from '@/model/member/profileFields';
import type { TextKey } from '@/model/translate';
import type { Scale } from '@/ui/controls/sliderValues';

const { distance, age, length, weight } = FILTER_ENDS;

/** Lets everybody through. */
export const OPEN_FILTER: PeopleFilterInput = {
  distance,
  maxAge: age.max,
  minAge: age.min,
  genders: [],
  sexuality: [],
  minLength: length.min,
  maxLength: length.max,
  minWeight: weight.min,
  maxWeight: weight.max,
  relationshipStatus: [],
  eyeColor: [],
  hairColor: [],
  tattoo: [],
  beard: [],
  kids: [],
  smoking: [],
  alcohol: [],
  languages: [],
  religion: [],
  zodiac: [],
  etnicity: [],
};

type Field = keyof PeopleFilterInput;
type Bound = { [Name in Field]: PeopleFilterInput[Name] extends number ? Name : never }[Field];

/** `bounds` are the fields of its thumbs, from left to right. */
export type FilterSlider = { title: TextKey; bounds: [Bound] | [Bound, Bound]; scale: Scale; unit?: string };

export const sliders = {
  distance: { title: 'Distance', bounds: ['distance'], scale: { min: 5, max: 505, step: 5 }, unit: ' km' },
  age: { title: 'Age', bounds: ['minAge', 'maxAge'], scale: { ...age, step: 1 } },
  length: { title: 'Height', bounds: ['minLength', 'maxLength'], scale: { ...length, step: 1 } },
  weight: { title: 'Weight', bounds: ['minWeight', 'maxWeight'], scale: { ...weight, step: 1 } },
} satisfies Record<string, FilterSlider>;

/** The values last chosen on a slider as its label, and whether they keep anybody out. */
export function readSlider({ bounds, unit = '' }: FilterSlider, filter: PeopleFilterInput) {
  const [low, high] = bounds;
  const upper = high ?? low;
  const isOpenEnded = filter[upper] >= OPEN_FILTER[upper];
  return {
    label: `${bounds.map((bound) => filter[bound]).join(' - ')}${isOpenEnded ? '+' : ''}${unit}`,
    inUse: !isOpenEnded || (high !== undefined && filter[low] > OPEN_FILTER[low]),
  };
}

/** The profile fields that the filter has a list for. */
export type FilterList = (Field & FieldKey) | 'gender';

export const upperLists: FilterList[] = ['gender', 'sexuality', 'religion', 'etnicity'];
// prettier-ignore
export const lowerLists: FilterList[] = [
  'zodiac', 'relationshipStatus', 'kids', 'eyeColor', 'hairColor', 'beard', 'tattoo', 'smoking', 'alcohol',
  'languages',
];

export const fieldOf = (list: FilterList) => (list === 'gender' ? 'genders' : list);

export function chosenOf<List extends FilterList>(filter: PeopleFilterInput, list: List) {
  const lists: { [Name in FilterList]: readonly FieldValue<Name>[] } = { ...filter, gender: filter.genders };
  return lists[list];
}

/** What the form starts with. A range counts only if the stored filter has both of its ends. */
export function toInput(stored: PeopleFilter): PeopleFilterInput {
  const bounds = Object.values<FilterSlider>(sliders).map((slider) => slider.bounds);
  const lists = [...upperLists, ...lowerLists].map((list): Field[] => [fieldOf(list)]);
  const present = [...bounds, ...lists]
    .filter((fields) => fields.every((field) => stored[field] != null))
    .flat();
  return { ...OPEN_FILTER, ...Object.fromEntries(present.map((field) => [field, stored[field]])) };
}
