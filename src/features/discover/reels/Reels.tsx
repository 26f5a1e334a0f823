import { useQuery } from '@apollo/client/react';
import type { ReelFeedType } from '@/api/enums';
import { PAGED_REELS } from '@/api/main/reels';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { REEL_CARD_HEIGHT, REELS_AMOUNT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { navigate } from '@/core/navigation/routes';
import { useFilter } from '@/core/stores/useFilter';
import { useFilterChange } from '@/core/stores/useFilterChange';
import { hapticImpactLight } from '@/device/system/haptics';
import { Pending } from '@/ui/feedback/Pending';
import { CardStrip } from '@/ui/lists/CardStrip';
import { ReelCardItem } from '@/ui/reels/ReelCardItem';
import { ADD_REEL_GLYPH } from '@/ui/widgets/PromoteReelItem';
import { slotRows, toSlots } from './slots';

function addReel() {
  hapticImpactLight();
  navigate('AddReelScreen');
}

/** The first reels of a feed as a strip, filled up with invitations to add one. */
export function Reels({ feedType }: { feedType: ReelFeedType }) {
  const { t } = useLocale();
  const openMember = useOpenMember();
  const safeSearch = useFilter('safeSearch');
  const { data, error, refetch } = useQuery(PAGED_REELS, {
    variables: { page: 1, limit: REELS_AMOUNT, feedType, safeSearch },
    fetchPolicy: 'cache-and-network',
  });
  useLoggedFailure('PAGED_REELS', error);
  useFilterChange(() => refetch());

  if (error && !data) return <Pending error={error} onRetry={() => refetch()} />;
  return (
    <CardStrip
      {...slotRows}
      testID="reels-strip"
      height={REEL_CARD_HEIGHT}
      items={toSlots(data?.pagedReels.nodes ?? [])}
      renderItem={({ reel }) => (
        <ReelCardItem
          reel={reel}
          borderRadius={4}
          handleUserPress={(owner) => owner.username && openMember(owner)}
        />
      )}
      add={{ label: t('Add video'), glyph: ADD_REEL_GLYPH, onPress: addReel }}
    />
  );
}
