import type { Maybe } from '@/model/maybe';
import { EMOJI_SEQUENCE } from './emojiSequence';

const isSecondHalf = (text: string, index: number) => /[\uDC00-\uDFFF]/.test(text.charAt(index));

/** The last place at or before `index` that lies inside no emoji and no two-unit letter. */
function safeCut(text: string, index: number) {
  for (const { 0: emoji, index: start } of text.matchAll(EMOJI_SEQUENCE)) {
    if (start >= index) break;
    if (start + emoji.length > index) return start;
  }
  return isSecondHalf(text, index) ? index - 1 : index;
}

/** The first `max` units of a text, or fewer where that would cut an emoji in half. */
export const cutText = (text: string, max: number) => text.slice(0, safeCut(text, max));

/** A text longer than `max` keeps its first `max` − 1 units and ends in "...", never in half an emoji. */
export const shorten = (text: string, max: number) =>
  text.length > max ? `${cutText(text, max - 1)}...` : text;

/** `shorten` for a text that may be missing, to 11 units unless told otherwise. */
export const getShortString = (text: Maybe<string>, max?: number) => shorten(text ?? '', max || 11);
