import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { Activity, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { LongListHandle, LongListProps } from './LongList.types';
import { MendedFlashList } from './MendedFlashList';

export function LongList<Item>(props: LongListProps<Item>) {
  // Dialogs stand outside the navigation.
  return use(NavigationContext) ? <OnScreen {...props} /> : <InDialog {...props} />;
}

/**
 * A browser hides a covered screen with `display: none`. Its rows would all measure 0: the list would draw
 * every one of them, ask for every page and lose its place.
 */
function OnScreen<Item>(props: LongListProps<Item>) {
  const focused = useIsFocused();
  return (
    <Activity mode={focused ? 'visible' : 'hidden'}>
      <RestingList list={props} focused={focused} />
    </Activity>
  );
}

/**
 * Until its effects run again, the list would throw at fewer items than it has drawn: it keeps what it had. It
 * also misses the last of a scroll that ends as its screen is covered, and would leave the rows there undrawn.
 */
function RestingList<Item>({ list, focused }: { list: LongListProps<Item>; focused: boolean }) {
  const handle = useRef<LongListHandle<Item>>(null);
  const hasRested = useRef(false);
  const [awake, setAwake] = useState(true);
  const [drawn, setDrawn] = useState(list);
  if (focused && awake && drawn !== list) setDrawn(list);
  useImperativeHandle(list.ref, () => handle.current as LongListHandle<Item>);

  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- only an effect learns that effects run again
    setAwake(true);
    if (hasRested.current) handle.current?.getScrollableNode()?.dispatchEvent(new Event('scroll'));
    return () => {
      hasRested.current = true;
      setAwake(false);
    };
  }, []);

  return <MendedFlashList {...drawn} ref={handle} />;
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
      <MendedFlashList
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
