import type { ReactNode } from 'react';

export type CustomScrollViewProps = {
  onScrollChange: (offset: { x: number; y: number }) => void;
  /** The member has pulled it down from its top. One pull can call it more than once. */
  dismissScroll?: () => void;
  children: ReactNode;
};

export const DISMISSING_PULL = 100;
