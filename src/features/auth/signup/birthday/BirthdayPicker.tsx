import { Fragment, useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, type TextInputKeyPressEvent, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useReadable } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactHeavy } from '@/device/system/haptics';
import { StyledText } from '@/ui/text/StyledText';
import { Pulse } from '@/ui/widgets/Pulse';
import { accepts, type Box, BOXES, type Digits, noDigits, readBirthday, withDigit } from './birthday';

type Props = {
  /** After every change: the date, or null while the boxes hold none. */
  onDateSelected: (date: Date | null) => void;
  /** Only when all boxes are filled. */
  setInvalidDate: (invalid: boolean) => void;
};

const partOf = (box: Box) => (box.startsWith('Y') ? 'Y' : box.startsWith('M') ? 'M' : 'D');
const neighbour = (box: Box, by: number): Box | undefined => BOXES[BOXES.indexOf(box) + by];

/** Year, month and day in eight boxes, which refuse an impossible digit as it is typed. */
export function BirthdayPicker({ onDateSelected, setInvalidDate }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const placeholderColor = useReadable(colors.gray);
  const [digits, setDigits] = useState(noDigits);
  const [focused, setFocused] = useState<Box>();
  const fields = useRef(new Map<Box, TextInput | null>());

  function change(next: Digits, focus?: Box) {
    setDigits(next);
    if (focus) fields.current.get(focus)?.focus();

    const reading = readBirthday(next);
    onDateSelected(reading instanceof Date ? reading : null);
    if (reading !== 'incomplete') setInvalidDate(reading === 'invalid');
    if (reading instanceof Date) Keyboard.dismiss();
  }

  function type(box: Box, text: string) {
    if (text === '') return change(withDigit(digits, box, ''));
    if (accepts(digits, box, text)) return change(withDigit(digits, box, text), neighbour(box, 1));
    hapticImpactHeavy();
    change({ ...digits, [box]: '' });
  }

  function pressKey(box: Box, event: TextInputKeyPressEvent) {
    const { key } = event.nativeEvent;
    const before = neighbour(box, -1);
    // In both cases a browser would go on to apply the key to the box that gets the focus.
    if (key === 'Backspace' && before) {
      event.preventDefault();
      change(withDigit(digits, digits[box] ? box : before, ''), before);
    } else if (key === digits[box]) {
      // Typing a digit over itself changes no text, and must move on all the same.
      event.preventDefault();
      type(box, key);
    }
  }

  const partNames = { Y: t('Year'), M: t('Month'), D: t('Day') };
  const inviting = focused !== 'Y1' && BOXES.every((box) => digits[box] === '');
  return (
    <View role="group" aria-label={t('Birth date')} style={styles.line}>
      {inviting && <Pulse size={80} left={-5} />}
      {BOXES.map((box) => (
        <Fragment key={box}>
          {(box === 'M1' || box === 'D1') && (
            <StyledText aria-hidden size={30} color={colors.gray} align="center" style={styles.slash}>
              /
            </StyledText>
          )}
          <View>
            <TextInput
              ref={(field) => void fields.current.set(box, field)}
              aria-label={`${partNames[partOf(box)]} ${box.charAt(1)}`}
              value={digits[box]}
              placeholder={t(partOf(box))}
              placeholderTextColor={placeholderColor}
              inputMode="numeric"
              maxLength={1}
              autoFocus={box === 'Y1'}
              selectTextOnFocus
              onChangeText={(text) => type(box, text)}
              onKeyPress={(event) => pressKey(box, event)}
              onFocus={() => setFocused(box)}
              onBlur={() => setFocused((current) => (current === box ? undefined : current))}
              style={[styles.box, { color: colors.pink }]}
            />
            {focused === box && (
              <Animated.View entering={ZoomIn} style={[styles.underline, { backgroundColor: colors.pink }]} />
            )}
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignSelf: 'center' },
  // The underline shows the focus, in place of a browser's outline.
  box: {
    width: 30,
    height: 40,
    padding: 0,
    fontSize: 30,
    textAlign: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  underline: { position: 'absolute', bottom: -2, width: 30, height: 2 },
  slash: { width: 20, height: 40, lineHeight: 37, paddingBottom: 3 },
});
