import { openModal } from '@/core/navigation/dialogs';

/** Offers the values in the options dialog. A member who closes it chooses nothing. */
export function chooseFrom<Value>(
  title: string,
  values: readonly Value[],
  label: (value: Value) => string,
  onChoice: (value: Value) => void,
) {
  const options = values.map((value) => ({ text: label(value), onPress: () => onChoice(value) }));
  openModal('OptionsModal', { title, options });
}
