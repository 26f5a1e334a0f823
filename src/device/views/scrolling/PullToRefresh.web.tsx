import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';

const FAR_ENOUGH = 120;
const RESTING_PLACE = 20;

const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageY ?? 0;

/** The toolkit's control does nothing in browsers. The scroll view draws this one around itself. */
export function PullToRefresh({ refreshing, onRefresh, colors, style, children }: RefreshControlProps) {
  const start = useRef<number>(null);
  const [pulled, setPulled] = useState(0);

  function begin(event: GestureResponderEvent) {
    const scroller = (event.currentTarget as unknown as HTMLElement).firstElementChild;
    start.current = scroller?.scrollTop === 0 ? heightOf(event) : null;
  }
  function shareOf(event: GestureResponderEvent) {
    const way = start.current === null ? 0 : heightOf(event) - start.current;
    return Math.min(1, Math.max(0, way / FAR_ENOUGH));
  }
  function release(event: GestureResponderEvent) {
    if (shareOf(event) === 1) onRefresh?.();
    setPulled(0);
  }

  const shown = refreshing ? 1 : pulled;
  return (
    <View
      style={[style, styles.frame]}
      onTouchStart={begin}
      onTouchMove={(event) => setPulled(shareOf(event))}
      onTouchEnd={release}
      onTouchCancel={() => setPulled(0)}
    >
      {children}
      {shown > 0 && (
        <View style={[styles.disc, { opacity: shown, top: shown * RESTING_PLACE }]}>
          <ActivityIndicator color={colors?.[0] ?? 'black'} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // It is handed the scroll view's own style, which must not count twice.
  frame: { padding: 0 },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 10,
    borderRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
