import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import { useLocale } from '@/core/language/useLocale';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { useFieldColors } from '@/ui/controls/useFieldColors';
import { BarButton, barPlace } from './BarButton';

type Props = Pick<TextInputProps, 'onFocus' | 'onBlur'> & {
  value: string;
  onChangeText: (text: string) => void;
};

/** A field that grows with its text, with a cross that empties it. */
export function MessageField({ value, onChangeText, ...focus }: Props) {
  const { t } = useLocale();
  const { colors, screenBg, textInput } = useTheme();
  const { backgroundColor, color, placeholderColor } = useFieldColors(screenBg, textInput.placeholderColor);

  return (
    <View style={[styles.frame, { backgroundColor }]}>
      {/* A browser's field doesn't grow by itself: this unseen twin gives it its height. */}
      <Text aria-hidden style={[styles.text, styles.twin]}>{`${value}\u200b`}</Text>
      <TextInput
        {...focus}
        multiline
        disableFullscreenUI
        aria-label={t('Message')}
        placeholder="Aa"
        placeholderTextColor={placeholderColor}
        value={value}
        onChangeText={onChangeText}
        style={[StyleSheet.absoluteFill, styles.text, { color }]}
      />
      {value !== '' && (
        <View style={styles.cross}>
          <Ground color={backgroundColor}>
            <BarButton
              Icon={XMarkIcon}
              size={18}
              color={colors.gray}
              label="Clear"
              onPress={() => onChangeText('')}
            />
          </Ground>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, marginHorizontal: 4, borderRadius: 20 },
  text: {
    fontSize: 16,
    lineHeight: 20,
    paddingVertical: 10,
    paddingLeft: 14,
    paddingRight: barPlace.width,
    borderRadius: 20,
    textAlignVertical: 'top',
  },
  twin: { minHeight: 40, maxHeight: 150, opacity: 0, overflow: 'hidden' },
  cross: { position: 'absolute', right: 0, bottom: 0 },
});
