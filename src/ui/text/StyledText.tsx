import type { Ref } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';
import { useReadable } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { textShadow } from '@/device/views/textShadow';

export type StyledTextProps = TextProps & {
  color?: string;
  weight?: 400 | 500 | 600 | 700 | 800 | 900;
  size?: number;
  fontStyle?: TextStyle['fontStyle'];
  /** The colour of a sharp shadow. */
  shadow?: string;
  align?: TextStyle['textAlign'];
  ref?: Ref<Text>;
};

export function StyledText({
  color,
  weight = 400,
  size = 16,
  fontStyle,
  shadow,
  align,
  style,
  ...props
}: StyledTextProps) {
  const { textColor } = useTheme();
  const readable = useReadable(color);
  // A shadow sets a text off from any ground.
  const ink = shadow ? (color ?? textColor) : readable;
  const look = { color: ink, fontWeight: weight, fontSize: size, fontStyle, textAlign: align };
  return <Text {...props} style={[look, shadow ? textShadow(shadow) : null, style]} />;
}
