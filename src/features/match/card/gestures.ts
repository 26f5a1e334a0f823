import type { TouchPoint } from '@/device/views/RawTouches.types';

const SWIPE_DISTANCE = 100;
const TAP_DISTANCE = 50;
const TAP_TIME = 500;
const CUE_DISTANCE = 30;
const FULL_CUE_DISTANCE = 150;

export type Gesture = 'left' | 'right' | 'up' | 'down' | 'tap';

/** Start minus current point: positive to the left and upwards. */
type DragOffset = { x: number; y: number };

export const AT_REST: DragOffset = { x: 0, y: 0 };

export const offsetBetween = (from: TouchPoint, to: TouchPoint): DragOffset => ({
  x: from.x - to.x,
  y: from.y - to.y,
});

/** What a finished touch means, if anything. Sideways travel outweighs vertical. */
export function readGesture({ x, y }: DragOffset, duration: number): Gesture | undefined {
  if (Math.abs(x) > SWIPE_DISTANCE) return x > 0 ? 'left' : 'right';
  if (Math.abs(y) > SWIPE_DISTANCE) return y > 0 ? 'up' : 'down';
  const stayed = Math.abs(x) < TAP_DISTANCE && Math.abs(y) < TAP_DISTANCE;
  return stayed && duration < TAP_TIME ? 'tap' : undefined;
}

/** The vote that a drag under way is heading for. */
export function readCue({ x, y }: DragOffset) {
  if (Math.abs(x) > CUE_DISTANCE) return x > 0 ? 'no' : 'yes';
  return y > CUE_DISTANCE && Math.abs(x) < CUE_DISTANCE ? 'hotLike' : undefined;
}

export const cueOpacity = (travel: number) =>
  Math.abs(travel) < CUE_DISTANCE ? 0 : Math.min(1, Math.abs(travel) / FULL_CUE_DISTANCE);
