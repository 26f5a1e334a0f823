import type { Ref } from 'react';
import type { StyleProp, View, ViewProps, ViewStyle } from 'react-native';

// prettier-ignore
const lookNames = [
  'flex', 'width', 'maxWidth', 'height', 'maxHeight', 'top', 'zIndex', 'justifyContent', 'alignItems', 'rowGap',
  'padding', 'paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft',
  'marginTop', 'marginRight', 'marginBottom', 'marginLeft',
  'backgroundColor', 'borderRadius', 'borderColor', 'borderWidth',
] as const;
const looks = new Set<string>(lookNames);

/** The styles that the kit's boxes take as plain properties. */
export type Look = Pick<ViewStyle, (typeof lookNames)[number]>;
export type BoxProps = Look & ViewProps & { ref?: Ref<View> };

/** Gathers a box's defaults and its `Look` properties into its style, and hands the others on. */
export function withLook(defaults: ViewStyle, props: Look & { style?: StyleProp<ViewStyle> }) {
  const given = Object.entries(props).filter(([, value]) => value !== undefined);
  const look = Object.fromEntries(given.filter(([name]) => looks.has(name)));
  const others = Object.fromEntries(given.filter(([name]) => !looks.has(name)));
  // In one object, so that a default `paddingTop` outweighs a given `padding` in browsers too.
  return { ...others, style: [{ ...defaults, ...look }, props.style] };
}
