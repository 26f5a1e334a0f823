import { skipToken, useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { REEL } from '@/api/main/reels';
import type { ReelFragment } from '@/api/types';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { Spinner } from '@/ui/feedback/Spinner';
import { getImageSource } from '@/ui/imageSources';
import { HeroScreen } from '@/ui/layout/HeroScreen';

type Props = { reel?: ReelFragment | null; reelId: string; children: ReactNode };

/** The reel's thumbnail, above a sheet with `children`. */
export function PromoteHeader({ reel, reelId, children }: Props) {
  const { t } = useLocale();
  const { data, loading, error } = useQuery(REEL, reel ? skipToken : { variables: { reelId } });
  const shown = reel ?? data?.reel;
  useLoggedFailure('REEL', error);

  return (
    <HeroScreen
      picture={getImageSource(shown?.thumbnailUrl)}
      blurhash={shown?.thumbnailBlurhash}
      placeholder={loading && <Spinner />}
      title={t('Promote video')}
    >
      {children}
    </HeroScreen>
  );
}
