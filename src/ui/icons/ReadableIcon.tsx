import type { ComponentType } from 'react';
import { useReadable } from '@/core/theme/Ground';

export type IconProps = { size: number; color: string };

/** An outline or solid icon, or one with colours of its own. */
export type IconComponent = ComponentType<IconProps>;

type Props = { Icon: IconComponent; size: number; color?: string };

/** An icon that can be seen on its ground. Without a colour it takes that of the texts. */
export function ReadableIcon({ Icon, size, color }: Props) {
  return <Icon size={size} color={useReadable(color)} />;
}
