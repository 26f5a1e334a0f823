import type { Ref } from 'react';
import { type DimensionValue, TextInput, type TextInputProps } from 'react-native';
import { useFieldColors } from './useFieldColors';

type Props = TextInputProps & {
  width?: DimensionValue;
  /** The field grows beyond it when its text does. */
  height?: DimensionValue;
  backgroundColor?: string;
  ref?: Ref<TextInput>;
};

/** The platform's plain text field. */
export function StyledRNTextInput({ width = '100%', height = 50, backgroundColor, style, ...props }: Props) {
  const { placeholderColor, ...colors } = useFieldColors(backgroundColor, props.placeholderTextColor);
  return (
    <TextInput
      aria-label={props.placeholder}
      {...props}
      placeholderTextColor={placeholderColor}
      style={[{ width, minHeight: height }, colors, style]}
    />
  );
}
