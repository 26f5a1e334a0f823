import { useId } from 'react';
import { Switch as PlatformSwitch } from 'react-native-paper';
import { useTheme } from '@/core/theme/useTheme';
import { claimPress } from './claimPress';

export type SwitchProps = {
  label: string;
  /** While it is on. */
  color?: string;
  value: boolean;
  onChange: (on: boolean) => void;
};

export function Switch({ label, color, value, onChange }: SwitchProps) {
  const { colors } = useTheme();
  const id = useId();

  function flip(on: boolean) {
    if (claimPress(id)) onChange(on);
  }

  return (
    <PlatformSwitch aria-label={label} color={color ?? colors.purple} value={value} onValueChange={flip} />
  );
}
