/*
 * Shows the language list in a scrolling dialog, with a "More" button over its lower right corner
 * while the list is near its top. Scroll events drive `atTop`, which mounts and unmounts the
 * button; pressing it scrolls to the end through the `list` ref, and the events of that scroll
 * hide it once the threshold is passed. Picking a language closes the dialog, as `close` is handed
 * on as `onChange`.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import ArrowDownIcon from 'react-native-heroicons/outline/ArrowDownIcon';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';
import { LanguageList } from './LanguageList';

/**
 * Merges this dialog into the shared `Dialogs` interface; `undefined` stands for no parameters.
 */
declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PickerLangModal: undefined;
  }
}

/**
 * In scroll units from the top: at 39 the hint still shows, at 40 it goes.
 */
const HINT_UNTIL_OFFSET = 40;

export function PickerLangModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const list = useRef<ScrollView>(null);
  // True from the start, as no scroll event has come in yet.
  const [atTop, setAtTop] = useState(true);

  return (
    <PaperModal padding={0}>
      <ScrollView
        ref={list}
        style={styles.list}
        contentContainerStyle={styles.languages}
        persistentScrollbar
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y < HINT_UNTIL_OFFSET)}
      >
        <LanguageList onChange={close} />
      </ScrollView>
      {atTop && (
        <Animated.View entering={ZoomIn.delay(500)} exiting={ZoomOut} style={styles.hintPlace}>
          {/* On a ground of its own, since white would vanish on a light dialog. */}
          <Touchable
            hitSlop={10}
            onPress={() => list.current?.scrollToEnd()}
            style={[styles.hint, { backgroundColor: colors.dark }]}
          >
            <StyledText size={14} color={colors.white}>
              {t('More')}
            </StyledText>
            <ArrowDownIcon size={14} color={colors.white} />
          </Touchable>
        </Animated.View>
      )}
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  languages: { padding: 15 },
  hintPlace: { position: 'absolute', right: 20, bottom: 20 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
  },
});
