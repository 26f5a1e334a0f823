import type { Translate } from '@/model/translate';

/**
 * A verb with its object, in the order of the language: "Send {{1}}" is "{{1}} senden" in German.
 * Where a language has only the verb, the object follows it.
 */
export function verbPhrase(t: Translate, verb: string, object: string) {
  const key = `${verb} {{1}}`;
  const phrase = t(key);
  return phrase === key ? `${t(verb)} ${object}` : phrase.replace('{{1}}', () => object);
}
