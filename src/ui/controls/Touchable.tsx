import { type Ref, useId } from 'react';
// oxlint-disable-next-line no-restricted-imports
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { pressedBySpace } from '@/device/system/keyboard';
import { claimPress } from './claimPress';

export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & {
  role?: 'button' | 'radio' | 'checkbox' | 'tab';
  ref?: Ref<View>;
  /** What a press does, where that changes: the second half of a double tap must not do the next thing. */
  meaning?: string;
  /** Many are pressed in a row, and a slip costs nothing: the next one counts sooner. */
  quick?: boolean;
};

/** Anything that can be pressed: it dims, and is a button to screen readers. Without a text, give it an `aria-label`. */
export function Touchable({ role = 'button', meaning = '', quick, onPress, ...props }: TouchableProps) {
  const id = useId() + meaning;
  return (
    <TouchableOpacity
      // Android's `TouchableOpacity` drops a `role`.
      accessibilityRole={role}
      {...(role !== 'button' && pressedBySpace)}
      {...props}
      onPress={onPress && ((event) => claimPress(id, event, quick) && onPress(event))}
    />
  );
}
