import { create } from 'zustand';
import { MINUTE } from '@/model/dates';
import { colonsToEmoji } from '@/model/text/emoji';
import { translateIfKnown, type TextKey } from '@/model/translate';
import { signOutMessageOf } from './client/failures';
import { SessionEnded } from './client/sessionLink';
import { translate } from './language/translations';
import { onReset } from './stores/reset';

export type MessageKind = 'error' | 'success' | 'warning' | 'info';

/** `offset` counts downwards from the edge: `{ edge: 'bottom', offset: -320 }` is well above the bottom. */
export type ToastPosition = { edge: 'top' | 'center' | 'bottom'; offset: number };
export const ToastPosition = {
  TOP: { edge: 'top', offset: 20 },
  CENTER: { edge: 'center', offset: 0 },
  BOTTOM: { edge: 'bottom', offset: -20 },
} satisfies Record<string, ToastPosition>;

export const ToastDuration = { SHORT: 2000, LONG: 3500 };

const WAITING_PATIENCE = 600;

export type Toast = {
  text: string;
  /** A kind colours the border; "alarm" is red all over. */
  look: MessageKind | 'alarm';
  position: ToastPosition;
  duration: number;
};

/** One toast at a time: the newest. */
export const useCurrentToast = create<Toast | null>(() => null);

let hiding: ReturnType<typeof setTimeout> | undefined;

function hideToast() {
  clearTimeout(hiding);
  useCurrentToast.setState(null, true);
}

onReset(hideToast);

function present(toast: Toast) {
  const text = colonsToEmoji(translateIfKnown(translate, toast.text));
  // The client and then its caller may report the same thing: the first report stays.
  if (useCurrentToast.getState()?.text !== text) useCurrentToast.setState({ ...toast, text }, true);
  clearTimeout(hiding);
  hiding = setTimeout(hideToast, toast.duration);
}

const lower = (position: ToastPosition, by: number) => ({ ...position, offset: position.offset + by });

/** Any text; but one that is written in the code must be one of the app's, and so has its translations. */
type AnyText<Text extends string> = Text extends TextKey ? Text : {} extends Record<Text, 1> ? Text : TextKey;

export function showToast<Text extends string>(
  text: AnyText<Text>,
  type: MessageKind = 'info',
  position?: ToastPosition,
  duration = ToastDuration.LONG,
) {
  const place = position ? lower(position, 100) : lower(ToastPosition.BOTTOM, -100);
  present({ text, look: type, position: place, duration });
}

/** Tells what the member waits for, unless that is quick. Gives a function that ends it. */
export function showWaiting(text: TextKey) {
  const due = setTimeout(() => showToast(text, 'info', undefined, MINUTE), WAITING_PATIENCE);
  return () => {
    clearTimeout(due);
    if (useCurrentToast.getState()?.text === translate(text)) hideToast();
  };
}

export function showAlarm(text: string) {
  present({ text, look: 'alarm', position: lower(ToastPosition.TOP, 50), duration: ToastDuration.LONG });
}

export const UNDEFINED_ERROR = 'Undefined error occurred.';

export const messageOf = (error: unknown) =>
  signOutMessageOf(error) || (error instanceof Error && error.message) || UNDEFINED_ERROR;

/** Tells the member what failed, unless it was cut short by the end of their own sign-in. */
export function showError(error: unknown, position?: ToastPosition, duration?: number) {
  if (!(error instanceof SessionEnded)) showToast(messageOf(error), 'error', position, duration);
}
