import { phrase, type TextKey, type Translate } from '@/model/translate';

type VerbOf<Key> = Key extends `${infer Verb} {{1}}` ? Verb : never;
type Verb = VerbOf<TextKey> & TextKey;

/** A verb with its object, in the order of the language. */
export const verbPhrase = (t: Translate, verb: Verb, object: string) => phrase(t, `${verb} {{1}}`, object);
