import { View, type ViewProps } from 'react-native';

const fading = {
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  maskImage: 'linear-gradient(#FFFFFF00, #FFFFFF 33.3%)',
} as const;

export function FadingTop({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  return (
    <View style={style}>
      <div style={fading}>{children}</div>
    </View>
  );
}
