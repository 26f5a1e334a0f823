import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { BORDER_RADIUS } from '@/core/constants';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyledText } from '@/ui/text/StyledText';
import { type FetchData, useSuggestions } from './useSuggestions';

type Props<Suggestion> = {
  placeholder?: string;
  autoFocus?: boolean;
  multiline?: boolean;
  /** The shortest text that is looked up. */
  minLength?: number;
  fetchData?: FetchData<Suggestion>;
  optionStringValue?: (suggestion: Suggestion) => string;
  onChange?: (suggestion: Suggestion) => void;
  /** A choice and the Enter key leave the text in place. */
  keepTextOnSelect?: boolean;
};

/** A longer list ends in room to scroll its last rows out from under the keyboard. */
const LONG_LIST = { above: 7, room: 100 };

/**
 * A field whose suggestions float over what follows it in its owner's column. They are that column's
 * child, not the field's: Android scrolls nothing that lies outside its parent.
 */
export function AutoCompleteTextInput<Suggestion>({
  minLength = 3,
  fetchData,
  optionStringValue = String,
  onChange,
  keepTextOnSelect,
  ...field
}: Props<Suggestion>) {
  const { colors, paperBg, textColor } = useTheme();
  const [text, setText] = useState('');
  const [fieldEnd, setFieldEnd] = useState(0);
  const { suggestions, busy, suggestFor } = useSuggestions(minLength, fetchData);
  const paper = { backgroundColor: paperBg, borderColor: colors.gray };

  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setText(''));
    return () => listener.remove();
  }, []);

  function type(typed: string) {
    setText(typed);
    suggestFor(typed);
  }

  function finishText() {
    if (!keepTextOnSelect) setText('');
  }

  function choose(suggestion: Suggestion) {
    finishText();
    onChange?.(suggestion);
    Keyboard.dismiss();
  }

  return (
    <>
      <View
        style={styles.row}
        onLayout={({ nativeEvent: { layout } }) => setFieldEnd(layout.y + layout.height)}
      >
        <TextInput
          {...field}
          aria-label={field.placeholder}
          placeholderTextColor={colors.gray}
          autoComplete="off"
          autoCorrect={false}
          value={text}
          onChangeText={type}
          onSubmitEditing={finishText}
          style={[styles.field, paper, { color: textColor }, busy && styles.besideSpinner]}
        />
        <View style={styles.spinner}>{busy && <Spinner size="small" />}</View>
      </View>
      {text !== '' && suggestions.length > 0 && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="always"
          style={[styles.list, paper, { top: fieldEnd }]}
          contentContainerStyle={suggestions.length > LONG_LIST.above && { paddingBottom: LONG_LIST.room }}
        >
          {suggestions.map((suggestion, index) => (
            <Touchable key={index} onPress={() => choose(suggestion)} style={styles.suggestion}>
              <StyledText size={18} numberOfLines={1}>
                {optionStringValue(suggestion)}
              </StyledText>
            </Touchable>
          ))}
        </ScrollView>
      )}
    </>
  );
}

const outlined = { borderRadius: BORDER_RADIUS, borderWidth: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  row: { width: '100%', justifyContent: 'center' },
  field: { ...outlined, minHeight: 44, maxHeight: 80, paddingHorizontal: 10, fontSize: 16 },
  besideSpinner: { paddingRight: 40 },
  spinner: { position: 'absolute', right: 10 },
  list: { ...outlined, position: 'absolute', left: 0, right: 0, zIndex: 1, marginTop: 4, maxHeight: 216 },
  suggestion: { paddingHorizontal: 10, paddingVertical: 7.5, outlineOffset: -2 },
});
