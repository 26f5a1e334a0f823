import { useQuery } from '@apollo/client/react';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { PROMOTED_REELS } from '@/api/main/reels';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { CardStrip } from '@/ui/lists/CardStrip';
import {
  ADD_REEL_GLYPH,
  openMyReels,
  PromoteReelItem,
  PromoteReelSkeleton,
} from '@/ui/widgets/PromoteReelItem';
import { slotRows, toSlots } from './slots';

const SIZE = 90;

/** The promoted reels in rings. Without an answer it stays out. No view uses it. */
export function PromotedReelsScroll() {
  const { t } = useLocale();
  const { data, error } = useQuery(PROMOTED_REELS, { fetchPolicy: 'network-only' });
  useLoggedFailure('PROMOTED_REELS', error);

  if (!data) return null;
  return (
    <CardStrip
      {...slotRows}
      height={SIZE}
      gap={8}
      items={toSlots(data.promotedReels)}
      renderItem={({ reel }) =>
        reel ? (
          <Animated.View entering={ZoomIn}>
            <PromoteReelItem reel={reel} size={SIZE} />
          </Animated.View>
        ) : (
          <PromoteReelSkeleton size={SIZE} />
        )
      }
      add={{ label: t('My Video Reels'), glyph: ADD_REEL_GLYPH, onPress: openMyReels, top: 15 }}
    />
  );
}
