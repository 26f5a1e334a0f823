import picture from '@assets/gift.jpg';
import type { ReactNode } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { HeroScreen } from '@/ui/layout/HeroScreen';

/** The header and the sheet of both gift screens. */
export function GiftsHero({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  return (
    <HeroScreen picture={picture} title={t('Gifts')} height={200} titleBottom={25} shaded={false}>
      {children}
    </HeroScreen>
  );
}
