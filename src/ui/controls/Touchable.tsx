import { type Ref, useId } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { pressedBySpace } from '@/device/system/keyboard';
import { isStrayTap } from './strayTap';

export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & {
  role?: 'button' | 'radio' | 'checkbox';
  ref?: Ref<View>;
};

/** Anything that can be pressed: it dims, and is a button to screen readers. Without a text, give it an `aria-label`. */
export function Touchable({ role = 'button', onPress, ...props }: TouchableProps) {
  const id = useId();
  return (
    <TouchableOpacity
      // Android's `TouchableOpacity` drops a `role`.
      accessibilityRole={role}
      {...(role !== 'button' && pressedBySpace)}
      {...props}
      onPress={onPress && ((event) => isStrayTap(id, event) || onPress(event))}
    />
  );
}
