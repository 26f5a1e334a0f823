import { createInstance } from 'i18next';
import HttpBackend from 'i18next-http-backend';
import { TRANSLATION_ORIGIN } from '@/core/addresses';
import type { Translate } from '@/model/translate';

// prettier-ignore
export const LANGUAGE_CODES = [
  'de', 'en', 'es', 'fi', 'fr', 'ru', 'sv', 'th', 'hi', 'pt', 'it', 'el', 'tr', 'ja', 'ko', 'ph', 'id', 'km',
  'bg', 'hr', 'cs', 'da', 'nl', 'et', 'hu', 'lv', 'lt', 'ms', 'no', 'pl', 'ro', 'uk', 'vi', 'sk', 'fil', 'zh',
] as const;
export type LanguageCode = (typeof LANGUAGE_CODES)[number];

export const translationConfig = createInstance();

void translationConfig.use(HttpBackend).init({
  lng: 'en',
  supportedLngs: LANGUAGE_CODES,
  fallbackLng: false,
  // Keys are English sentences, full stops and colons included.
  keySeparator: false,
  nsSeparator: false,
  returnEmptyString: false,
  maxRetries: 1,
  backend: { loadPath: `${TRANSLATION_ORIGIN}/lang/{{lng}}`, reloadInterval: false },
});

/** The text in the language of this moment, else its key. "{{1}}" is left for `fill`. */
export const translate: Translate = (key) => translationConfig.t(key, { skipInterpolation: true }) || key;

export const currentLanguage = () => translationConfig.language || 'en';

/** English stands in the code. */
const hasTexts = () =>
  currentLanguage() === 'en' || translationConfig.hasResourceBundle(currentLanguage(), 'translation');

/** Asks again for the texts of the current language if they could not be loaded. Gives whether they are there. */
export async function completeTexts() {
  if (!hasTexts()) await translationConfig.reloadResources(currentLanguage());
  return hasTexts();
}
