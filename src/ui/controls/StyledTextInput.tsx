import type { ComponentProps } from 'react';
import type { DimensionValue } from 'react-native';
import { TextInput } from 'react-native-paper';
import { useFieldColors } from './useFieldColors';

type Props = ComponentProps<typeof TextInput> & { width?: DimensionValue; backgroundColor?: string };

// As margin, not as padding, into which a long text would scroll.
const belowLabel = { paddingTop: 0, marginTop: 26 };

/** The material text field, flat or outlined. */
export function StyledTextInput({ width = '100%', backgroundColor, style, contentStyle, ...props }: Props) {
  const field = useFieldColors(backgroundColor, props.placeholderTextColor);
  const isUnderLabel = props.multiline && props.label && props.mode !== 'outlined';
  return (
    <TextInput
      aria-label={props.placeholder}
      theme={{ colors: { onSurfaceVariant: field.color } }}
      {...props}
      placeholderTextColor={field.placeholderColor}
      textColor={field.color}
      contentStyle={[isUnderLabel && belowLabel, contentStyle]}
      style={[{ width, backgroundColor: field.backgroundColor }, style]}
    />
  );
}
