/*
 * Lists the offered languages by translated name and switches the app to the one tapped. Each
 * render builds the names with the `t` of `useLocale`, sorts them and marks the entry whose code
 * equals `lang`. A tap starts the change of translations without waiting for it, then puts the
 * code in the auth store and hands it to `onChange`. Whether the texts are complete is asked only
 * after the change has gone through.
 */
import { StyleSheet, View } from 'react-native';
import CheckIcon from 'react-native-heroicons/outline/CheckIcon';
import Animated, { BounceIn, BounceOut } from 'react-native-reanimated';
import {
  completeTexts,
  LANGUAGE_CODES,
  type LanguageCode,
  translationConfig,
} from '@/core/language/translations';
import { useLocale } from '@/core/language/useLocale';
import { audioClick3 } from '@/core/sounds';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { appLogger } from '@/device/log';
import { hapticImpactHeavy } from '@/device/system/haptics';
import { translateIfKnown } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { Label } from '@/ui/text/Label';
import { getFlagForLang } from './flags/getFlagForLang';
import { getLanguage } from './getLanguage';

// Filipino has two codes, and is offered as "fil".
const offered = LANGUAGE_CODES.filter((code) => code !== 'ph');

/**
 * A falsy answer from `completeTexts` brings up the error toast; the language picked stays as it
 * is.
 */
async function tellMissingTexts() {
  if (!(await completeTexts())) showToast('Could not refresh the languages.', 'error');
}

/** Every language by its name in the current one. A tap switches the app's language and remembers it. */
export function LanguageList({ onChange }: { onChange?: (code: LanguageCode) => void }) {
  const { t, lang } = useLocale();
  const { colors } = useTheme();
  // A code without a name in `getLanguage` is listed under the code itself. `map` gives a new
  // array, so the sort in place leaves `offered` alone. The order is by character code of the
  // translated names.
  const languages = offered
    .map((code) => ({ code, name: translateIfKnown(t, getLanguage(code) ?? code) }))
    .sort((a, b) => (a.name < b.name ? -1 : 1));

  function setLanguage(code: LanguageCode) {
    appLogger.debug('setLanguage', code);
    showToast('Changing language, please wait...', 'success');
    hapticImpactHeavy();
    audioClick3();
    // Not awaited, so the store and `onChange` follow at once, while the texts may still be
    // loading.
    void translationConfig.changeLanguage(code).then(tellMissingTexts);
    useAuthStore.getState().setLang(code);
    onChange?.(code);
  }

  return (
    <View style={styles.list}>
      {languages.map(({ code, name }) => (
        <Touchable
          key={code}
          aria-current={code === lang}
          onPress={() => setLanguage(code)}
          style={styles.entry}
        >
          <Row wrap="nowrap" colGap={10}>
            {getFlagForLang(code, 60, 30)}
            <Label>{name}</Label>
          </Row>
          {code === lang && (
            <Animated.View entering={BounceIn} exiting={BounceOut}>
              <ReadableIcon Icon={CheckIcon} size={24} strokeWidth={2.5} color={colors.green} />
            </Animated.View>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    paddingLeft: 0,
    // A scroll view would clip a focus ring around the entry.
    outlineOffset: -2,
  },
});
