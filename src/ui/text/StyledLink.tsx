import { Text, type TextProps } from 'react-native';

/** A run of text in the colour of links. */
export function StyledLink({ style, ...props }: TextProps) {
  return <Text {...props} style={[{ color: '#cc0884' }, style]} />;
}
