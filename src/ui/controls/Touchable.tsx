import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { pressedBySpace } from '@/device/keyboard';

export type TouchableProps = TouchableOpacityProps & { ref?: Ref<View> };

/** Anything that can be pressed: it dims, and is a button to screen readers. Without a text, give it an `aria-label`. */
export function Touchable(props: TouchableProps) {
  const checkable = props.role === 'radio' || props.role === 'checkbox';
  return <TouchableOpacity role="button" {...(checkable && pressedBySpace)} {...props} />;
}
