import OpenIcon from 'react-native-heroicons/outline/CheckCircleIcon';
import FilledIcon from 'react-native-heroicons/solid/CheckCircleIcon';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from './ReadableIcon';

/** An outline while something is open or not chosen, and filled once it is. */
export function Tick({ on, size }: { on: boolean; size: number }) {
  const { green, gray } = useTheme().colors;
  return <ReadableIcon Icon={on ? FilledIcon : OpenIcon} size={size} color={on ? green : gray} />;
}
