import type { ComponentProps } from 'react';
import type { DimensionValue } from 'react-native';
import { TextInput } from 'react-native-paper';
import { useFieldColors } from './useFieldColors';

type Props = ComponentProps<typeof TextInput> & { width?: DimensionValue; backgroundColor?: string };

/** The material text field, flat or outlined. */
export function StyledTextInput({ width = '100%', backgroundColor, style, ...props }: Props) {
  const field = useFieldColors(backgroundColor, props.placeholderTextColor);
  return (
    <TextInput
      aria-label={props.placeholder}
      theme={{ colors: { onSurfaceVariant: field.color } }}
      {...props}
      placeholderTextColor={field.placeholderColor}
      textColor={field.color}
      style={[{ width, backgroundColor: field.backgroundColor }, style]}
    />
  );
}
