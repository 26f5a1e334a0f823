import { create } from 'zustand';
import { setPageLanguage } from '@/device/system/page';
import type { TextKey } from '@/model/translate';
import { currentLanguage, translate, translationConfig } from './translations';

// A new `t` each time, so that everything computed with the old one is computed again.
const locale = () => ({ lang: currentLanguage(), t: (key: TextKey) => translate(key) });

/** `t` gives the English key until the language's texts have loaded. */
export const useLocale = create(locale);

// "loaded" also comes when the texts of the same language have been fetched again.
for (const event of ['initialized', 'languageChanged', 'loaded']) {
  translationConfig.on(event, () => {
    useLocale.setState(locale());
    setPageLanguage(currentLanguage());
  });
}
