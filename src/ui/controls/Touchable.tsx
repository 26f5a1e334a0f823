import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { pressedBySpace } from '@/device/system/keyboard';

export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & {
  role?: 'button' | 'radio' | 'checkbox';
  ref?: Ref<View>;
};

/** Anything that can be pressed: it dims, and is a button to screen readers. Without a text, give it an `aria-label`. */
export function Touchable({ role = 'button', ...props }: TouchableProps) {
  // Android's `TouchableOpacity` drops a `role`.
  return <TouchableOpacity accessibilityRole={role} {...(role !== 'button' && pressedBySpace)} {...props} />;
}
