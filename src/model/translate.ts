import type { TextKey } from '@/api/generated/texts';

/** A text of the app, by its English. */
export type { TextKey };

/** Gives the text in the current language. */
export type Translate = (key: TextKey) => string;

export const inEnglish: Translate = (key) => key;

/** For a text from outside, as a server's message: its translation if there is one, else the text as it is. */
export const translateIfKnown = (t: Translate, text: string) => t(text as TextKey);

/**
 * A text around one value, in the order of the language: "Send {{1}}" is "{{1}} senden" in German. Where a
 * language has only the words before and after the place, they stay around it.
 */
export function phrase(t: Translate, key: TextKey, value: string) {
  const text = t(key);
  if (text !== key) return fill(text, value);
  const [before = '', after = ''] = key.split('{{1}}').map((words) => words.trim());
  return [before && translateIfKnown(t, before), value, after && translateIfKnown(t, after)]
    .filter(Boolean)
    .join(' ');
}

/** Puts the values into the places "{{1}}", "{{2}}" … of a translated text. */
export const fill = (text: string, ...values: (string | number)[]) =>
  text.replace(/\{\{(\d+)\}\}/g, (place, number) => String(values[number - 1] ?? place));
