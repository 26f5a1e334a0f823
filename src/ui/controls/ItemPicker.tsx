import { Picker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';
import { BORDER_RADIUS } from '@/core/constants';
import { useTheme } from '@/core/theme/useTheme';

type Props<Value> = {
  label: string;
  items: { label: string; value: Value }[];
  value: Value;
  onChange: (value: Value) => void;
};

/** The platform's drop-down list. */
export function ItemPicker<Value extends string | number>({ label, items, value, onChange }: Props<Value>) {
  const { textColor, paperBg, colors } = useTheme();
  const paint = { color: textColor, backgroundColor: paperBg };

  // By its place, since browsers hand every value over as a text.
  function pick(_value: Value, place: number) {
    const item = items[place];
    if (item) onChange(item.value);
  }

  return (
    <Picker
      mode="dropdown"
      aria-label={label}
      selectedValue={value}
      onValueChange={pick}
      dropdownIconColor={textColor}
      style={[styles.picker, paint, { borderColor: colors.gray }]}
    >
      {items.map((item) => (
        <Picker.Item key={item.value} {...item} style={paint} />
      ))}
    </Picker>
  );
}

const styles = StyleSheet.create({
  picker: {
    width: 200,
    minHeight: 54,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS,
    fontSize: 18,
  },
});
