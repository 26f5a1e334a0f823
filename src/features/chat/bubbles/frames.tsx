import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Ground } from '@/core/theme/Ground';
import { joinsAbove, joinsBelow, type MessageOrderType, type Side } from './runs';

export type Place = { side: Side; messageOrderType: MessageOrderType };

const ROUND = 16;
const TIGHT = 4;

/** One message's row: its content, with the avatar before it or the marker after it. */
export function MessageWrapper({ side, messageOrderType, style, ...props }: Place & ViewProps) {
  const compact = joinsAbove(messageOrderType);
  return <View {...props} style={[styles.row, styles[side], compact && styles.compact, style]} />;
}

function corners({ side, messageOrderType }: Place): ViewStyle {
  const top = joinsAbove(messageOrderType) ? TIGHT : ROUND;
  const bottom = joinsBelow(messageOrderType) ? TIGHT : ROUND;
  return side === 'sent'
    ? { borderTopRightRadius: top, borderBottomRightRadius: bottom }
    : { borderTopLeftRadius: top, borderBottomLeftRadius: bottom };
}

type Props = Place & {
  /** Without one the content fills the frame to its edges, as a picture does. */
  color?: string;
  children: ReactNode;
};

/** The rounded frame of a bubble, on either side. Its corners close up to its neighbours in a run. */
export function BubbleFrame({ color, children, ...place }: Props) {
  const paint = color ? [styles.padded, { backgroundColor: color }] : styles.clipping;
  return (
    <View style={[styles.frame, corners(place), paint]}>
      <Ground color={color}>{children}</Ground>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3, paddingTop: 10, paddingHorizontal: 8 },
  received: { justifyContent: 'flex-start' },
  sent: { justifyContent: 'flex-end' },
  compact: { paddingTop: 2 },
  frame: { flexShrink: 1, maxWidth: 280, borderRadius: ROUND },
  padded: { paddingVertical: 8, paddingHorizontal: 12 },
  clipping: { overflow: 'hidden' },
});
