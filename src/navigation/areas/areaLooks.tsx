import type { ReactNode } from 'react';
import Squares2X2Icon from 'react-native-heroicons/solid/Squares2X2Icon';
import type { Area } from '@/core/navigation/areas';
import type { Gradient } from '@/core/theme/themes';
import type { TextKey } from '@/model/translate';
import { GradientCustomIcon } from '@/ui/icons/GradientCustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';

type AreaLook = {
  /** The drawer shows it, a tab only tells screen readers. */
  title: TextKey;
  gradient: 'gradientLogo' | 'gradientPrimary' | 'gradientSecondary';
  icon: (look: { size: number; gradients: Gradient }) => ReactNode;
};

const sideways = { start: { x: 0, y: 0.6 }, end: { x: 1, y: 0.6 } };

/** The areas that a tab or a drawer item leads to. */
export const areaLooks: Partial<Record<Area, AreaLook>> = {
  home: {
    title: 'Videos',
    gradient: 'gradientLogo',
    icon: (look) => <GradientIcon iconLib="Octicons" iconName="video" {...sideways} {...look} />,
  },
  discover: {
    title: 'Discover',
    gradient: 'gradientPrimary',
    icon: (look) => <GradientCustomIcon icon={<Squares2X2Icon size={look.size} color="white" />} {...look} />,
  },
  match: {
    title: 'Like',
    gradient: 'gradientSecondary',
    icon: (look) => <GradientIcon iconLib="FontAwesome5" iconName="fire-alt" {...look} />,
  },
  chats: {
    title: 'Chats',
    gradient: 'gradientPrimary',
    icon: (look) => <GradientIcon iconLib="Ion" iconName="chatbubbles" {...look} />,
  },
  menu: {
    title: 'Menu',
    gradient: 'gradientPrimary',
    icon: (look) => <GradientIcon iconLib="Ion" iconName="menu" {...look} />,
  },
};
