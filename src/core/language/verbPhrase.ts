import { fill, type TextKey, type Translate } from '@/model/translate';

type VerbOf<Key> = Key extends `${infer Verb} {{1}}` ? Verb : never;
type Verb = VerbOf<TextKey> & TextKey;

/**
 * A verb with its object, in the order of the language: "Send {{1}}" is "{{1}} senden" in German.
 * Where a language has only the verb, the object follows it.
 */
export function verbPhrase(t: Translate, verb: Verb, object: string) {
  const key = `${verb} {{1}}` as const;
  const phrase = t(key);
  return phrase === key ? `${t(verb)} ${object}` : fill(phrase, object);
}
