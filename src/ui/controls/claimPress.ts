import type { GestureResponderEvent } from 'react-native';

type Press = Pick<GestureResponderEvent, 'nativeEvent' | 'timeStamp'>;

/** From one press to the next. */
export const DOUBLE_TAP_TIME = 600;
/** For buttons that are pressed in a row, and where a slip costs nothing. */
const QUICK_DOUBLE_TAP_TIME = 350;
const REACH = 24;
let last = { button: '', at: 0, x: 0, y: 0 };
let touch: Press | undefined;

/** Belongs on the app's outermost view: not everything that can be pressed says where it was. */
export const noteTouches = {
  onStartShouldSetResponderCapture({ nativeEvent, timeStamp }: GestureResponderEvent) {
    touch = { nativeEvent, timeStamp };
    return false;
  },
};

/**
 * Refuses the second half of a double tap that was meant for another button. That one has gone, and this one has come
 * under the finger before anybody could see it.
 */
export function claimPress(button: string, press = touch, quick = false) {
  touch = undefined;
  // Keys and screen readers press without a point, and a browser's Enter key even without a `nativeEvent`.
  if (!press?.nativeEvent?.pageX) return true;
  const { pageX: x, pageY: y, timestamp } = press.nativeEvent;
  // When the finger was there, not when a busy app got round to it. Browsers give the click's own time.
  const at = timestamp ?? press.timeStamp;
  const time = quick ? QUICK_DOUBLE_TAP_TIME : DOUBLE_TAP_TIME;
  const isStray = button !== last.button && at - last.at < time && Math.hypot(x - last.x, y - last.y) < REACH;
  if (!isStray) last = { button, at, x, y };
  return !isStray;
}
