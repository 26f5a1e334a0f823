import { createContext, type ReactNode, type RefObject, use, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { createStore, type StoreApi, useStore } from 'zustand';
import { CustomScrollView } from '@/device/views/scrolling/CustomScrollView';
import { type ScrollState, scrolledTo, unscrolled } from './scrollState';

type Scroll = { store: StoreApi<ScrollState>; column: RefObject<View | null>; height: number };

const ScrollContext = createContext<Scroll | null>(null);

function useScroll() {
  const scroll = use(ScrollContext);
  if (!scroll) throw new Error('This belongs inside a CardScroll.');
  return scroll;
}

type Props = { height: number; onDismiss?: () => void; overlays: ReactNode; children: ReactNode };

/** The card's scrolling column, and what stands still over it. Scrolling redraws only those who ask about it. */
export function CardScroll({ height, onDismiss, overlays, children }: Props) {
  const [store] = useState(() => createStore(() => unscrolled));
  const column = useRef<View>(null);
  return (
    <ScrollContext value={{ store, column, height }}>
      <CustomScrollView
        onScrollChange={({ y }) => store.setState((state) => scrolledTo(state, y))}
        dismissScroll={onDismiss}
      >
        <View ref={column} collapsable={false}>
          {children}
        </View>
      </CustomScrollView>
      {overlays}
    </ScrollContext>
  );
}

export const useAtTop = () => useStore(useScroll().store, ({ atTop }) => atTop);

/** Keeps a place of this height in the column, and fills it once the member has scrolled near it. */
export function WhenNear({ height, children }: { height: number; children: ReactNode }) {
  const { store, column, height: inView } = useScroll();
  const place = useRef<View>(null);
  const [near, setNear] = useState(false);

  useEffect(() => {
    if (near) return;
    // Measured each time: a browser tells no view that those above it have grown.
    function check() {
      if (!column.current) return;
      place.current?.measureLayout(column.current, (_left, top) => {
        if (top < inView + store.getState().reach) setNear(true);
      });
    }
    check();
    return store.subscribe(check);
  }, [near, store, column, inView]);

  return (
    <View ref={place} collapsable={false} style={{ width: '100%', height }}>
      {near && children}
    </View>
  );
}
