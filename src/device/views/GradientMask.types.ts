import type { ReactElement } from 'react';

/** From 0 to 1 across the box. */
export type Point = { x: number; y: number };

export type GradientMaskProps = {
  colors: readonly [string, string, ...string[]];
  start: Point;
  end: Point;
  width: number;
  height: number;
  /** The gradient shows where this is opaque. */
  children: ReactElement;
};
