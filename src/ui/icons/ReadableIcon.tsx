import type { ComponentType } from 'react';
import { useReadable } from '@/core/theme/Ground';

export type IconProps = { size: number; color: string; strokeWidth?: number };

/** An outline or solid icon, or one with colours of its own. */
export type IconComponent = ComponentType<IconProps>;

type Props = Omit<IconProps, 'color'> & { Icon: IconComponent; color?: string };

/** An icon that can be seen on its ground. Without a colour it takes that of the texts. */
export function ReadableIcon({ Icon, color, ...look }: Props) {
  return <Icon {...look} color={useReadable(color, 'glyph')} />;
}
