import type { GestureResponderEvent } from 'react-native';

/** From one press to the next. */
export const DOUBLE_TAP_TIME = 600;
const REACH = 24;
let last = { button: '', at: 0, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double tap that was meant for another button. That one has gone, and this
 * one has come under the finger before anybody could see it.
 */
export function isStrayTap(button: string, event?: GestureResponderEvent) {
  // Keys and screen readers press without a point.
  if (!event?.nativeEvent.pageX) return false;
  const { pageX: x, pageY: y, timestamp } = event.nativeEvent;
  // When the finger was there, not when a busy app got round to it. Browsers give the click's own time.
  const at = timestamp ?? event.timeStamp;
  const isStray =
    button !== last.button && at - last.at < DOUBLE_TAP_TIME && Math.hypot(x - last.x, y - last.y) < REACH;
  if (!isStray) last = { button, at, x, y };
  return isStray;
}
