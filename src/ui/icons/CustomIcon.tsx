import { type ComponentProps, type ComponentType, createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { onDemand } from '@/core/navigation/onDemand';
import { useReadable } from '@/core/theme/Ground';
import type { IconLibs } from './IconLibs';

type FontProps = { name: string; size: number; color?: string };

function font<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  return onDemand(async () => (await load()).default);
}

// The tables of glyph names are heavy: each comes with its font's first glyph.
const fonts = {
  FontAwesome: font(() => import('@expo/vector-icons/FontAwesome')),
  Ion: font(() => import('@expo/vector-icons/Ionicons')),
  AntDesign: font(() => import('@expo/vector-icons/AntDesign')),
  Octicons: font(() => import('@expo/vector-icons/Octicons')),
  MaterialIcons: font(() => import('@expo/vector-icons/MaterialIcons')),
  MaterialCommunityIcons: font(() => import('@expo/vector-icons/MaterialCommunityIcons')),
  FontAwesome5: font<FontProps>(() => import('@expo/vector-icons/FontAwesome5')),
  FontAwesome6: font<FontProps>(() => import('@expo/vector-icons/FontAwesome6')),
  SimpleLineIcons: font(() => import('@expo/vector-icons/SimpleLineIcons')),
} satisfies Record<IconLibs, unknown>;

/** A font with a name that it has. */
export type Glyph = {
  [Lib in IconLibs]: { iconLib: Lib; iconName: ComponentProps<(typeof fonts)[Lib]>['name'] };
}[IconLibs];

/** One glyph of an icon font, in a colour that can be seen. Its box is there before the font is, so nothing jumps. */
export function CustomIcon({
  iconLib,
  iconName,
  size = 12,
  color,
}: Glyph & { size?: number; color?: string }) {
  // `Glyph` has checked that the name fits the font.
  const view = fonts[iconLib] as ComponentType<FontProps>;
  const readable = useReadable(color, 'glyph');
  return (
    <View aria-hidden style={[styles.box, { minWidth: size, minHeight: size }]}>
      {createElement(view, { name: iconName, size, color: readable })}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
