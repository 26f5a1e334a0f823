import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';

export const CODE_LENGTH = 6;

const onDark = { text: '#FFF', border: '#FFFfff30', focused: '#FFF' };
const onLight = { text: undefined, border: '#00000030', focused: '#000' };

/** A whole code that is pasted behind other digits replaces them. */
function codeAfter(text: string, before: string) {
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(before) ? digits.slice(before.length) : '';
  return (added.length >= CODE_LENGTH ? added : digits).slice(0, CODE_LENGTH);
}

type Props = { label: string; code: string; onChange: (code: string) => void };

/** A cell for each digit. One unseen text field lies on them, so that pasting and autofill work. */
export function CodeField({ label, code, onChange }: Props) {
  const paint = useTheme().onDarkGround ? onDark : onLight;
  const [focused, setFocused] = useState(false);
  const current = focused ? Math.min(code.length, CODE_LENGTH - 1) : null;
  return (
    <View>
      <View aria-hidden style={styles.cells}>
        {Array.from({ length: CODE_LENGTH }, (_, place) => (
          <View
            key={place}
            style={[styles.cell, { borderColor: place === current ? paint.focused : paint.border }]}
          >
            <StyledText size={24} color={paint.text} maxFontSizeMultiplier={1.2} style={styles.digit}>
              {code[place] ?? (place === current && '|')}
            </StyledText>
          </View>
        ))}
      </View>
      <TextInput
        aria-label={label}
        value={code}
        onChangeText={(text) => onChange(codeAfter(text, code))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        inputMode="numeric"
        autoComplete="one-time-code"
        autoFocus
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  cell: {
    width: 40,
    height: 40,
    flexShrink: 1,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: { lineHeight: 38 },
  // A wholly clear field gets no autofill. The type is tiny so that a tap lands behind the last digit.
  input: { ...StyleSheet.absoluteFill, opacity: 0.015, color: 'transparent', fontSize: 1 },
});
