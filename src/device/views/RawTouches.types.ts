/** In page coordinates. */
export type TouchPoint = { x: number; y: number };

export type TouchListener = {
  start: (point: TouchPoint) => void;
  move: (point: TouchPoint) => void;
  end: (point: TouchPoint) => void;
  /** The system took the touch away, or a second finger came. */
  cancel: () => void;
};
