import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { Activity, use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { LongListProps } from './LongList.types';

export function LongList<Item>(props: LongListProps<Item>) {
  // Dialogs stand outside the navigation.
  return use(NavigationContext) ? <OnScreen {...props} /> : <InDialog {...props} />;
}

/**
 * A browser hides a covered screen with `display: none`. Its rows would all measure 0: the list would draw
 * every one of them, ask for every page and lose its place.
 */
function OnScreen<Item>(props: LongListProps<Item>) {
  return (
    <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>
      <FlashList {...props} />
    </Activity>
  );
}

const LOOK_AGAIN = 100;
const FILL = { display: 'flex', flex: 1, minHeight: 0 };

const isScaled = (box: HTMLElement | null) =>
  box !== null && Math.abs(box.getBoundingClientRect().width - box.offsetWidth) > 1;

/**
 * A dialog is scaled while it comes and while it is covered, and the list takes that for its true size. So
 * its rows get their width from the page, and it measures again once the dialog stands still.
 */
function InDialog<Item>(props: LongListProps<Item>) {
  const frame = useRef<HTMLDivElement>(null);
  const [misled, setMisled] = useState(false);

  useEffect(() => {
    if (!misled) return;
    const timer = setInterval(() => setMisled(isScaled(frame.current)), LOOK_AGAIN);
    return () => clearInterval(timer);
  }, [misled]);

  return (
    <div ref={frame} style={{ width: '100%', ...(!props.horizontal && FILL) }}>
      <FlashList
        {...props}
        extraData={misled}
        onCommitLayoutEffect={() => setMisled(isScaled(frame.current))}
        CellRendererComponent={props.horizontal ? undefined : FullWidthRow}
      />
    </div>
  );
}

const FullWidthRow = ({ style, ...props }: ViewProps) => <View {...props} style={[style, styles.row]} />;

const styles = StyleSheet.create({ row: { width: '100%' } });
