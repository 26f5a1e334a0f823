import { translate } from '@/core/language/translations';
import { type FieldKey, type FieldValue, profileFields } from '@/model/member/profileFields';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';

/** Offers a profile field's values, but for those that are taken. */
export function chooseValue<Key extends FieldKey>(
  key: Key,
  onChoice: (value: FieldValue<Key>) => void,
  taken: readonly FieldValue<Key>[] = [],
) {
  const { title, values, label } = profileFields[key];
  const offered = values.filter((value) => !taken.includes(value));
  chooseFrom(translate(title), offered, (value) => label(value, translate), onChoice);
}
