import { useQuery } from '@apollo/client/react';
import { SPOTLIGHTS } from '@/api/main/credits';
import type { Spotlight } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useProfile } from '@/core/members/useProfile';
import { useTrack } from '@/core/members/useTrack';
import { useFilterChange } from '@/core/stores/useFilterChange';
import { isRunning } from '@/features/credits/running';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { CardStrip } from '@/ui/lists/CardStrip';
import { ReelCardItem } from '@/ui/reels/ReelCardItem';
import { SpotlightItem } from './SpotlightItem';
import { useAddSpotlight } from './useAddSpotlight';

export const SPOTLIGHT_AMOUNT = 10;
const AD_CHANCE = 0.2;

type Slot = { key: string; spotlight?: Spotlight };

const placeholders: Slot[] = Array.from({ length: 9 }, (_, place) => ({ key: String(place) }));

/** The members in the spotlight of the own country, with the button to join them. */
export function Spotlights({ height = 150 }: { height?: number }) {
  const { t } = useLocale();
  const me = useMe();
  const { profile, loading: placeUnknown } = useProfile();
  const { data, error, refetch } = useQuery(SPOTLIGHTS, {
    variables: { amount: SPOTLIGHT_AMOUNT, country: profile?.location?.country },
    fetchPolicy: 'cache-and-network',
    skip: placeUnknown && !profile,
  });
  useFilterChange(() => refetch());
  const openMember = useOpenMember();
  const track = useTrack();
  const addSpotlight = useAddSpotlight();
  const { withInterstitial } = useAdNetworkInterstitial();

  function show(spotlight?: Spotlight) {
    withInterstitial(AD_CHANCE, () => {
      openMember(spotlight?.user);
      track('spotlight_user_pressed');
    });
  }

  if (error && !data) return <ErrorAlert error={error} onRetry={() => refetch()} />;

  const slots = data?.spotlights.nodes.map((spotlight): Slot => ({ key: spotlight._id, spotlight }));
  const size = { width: 0.7 * height, height, borderRadius: 4 };
  return (
    <CardStrip
      testID="spotlights"
      height={height}
      items={slots ?? placeholders}
      keyOf={({ key }) => key}
      kindOf={({ spotlight }) => (spotlight?.reel ? 'reel' : 'member')}
      renderItem={({ spotlight }, index) =>
        spotlight?.reel ? (
          <ReelCardItem {...size} reel={spotlight.reel} handleUserPress={() => show(spotlight)} />
        ) : (
          <SpotlightItem {...size} spotlight={spotlight} index={index} onPress={() => show(spotlight)} />
        )
      }
      add={{
        label: t('Add spotlight'),
        glyph: { iconLib: 'MaterialIcons', iconName: 'add-a-photo' },
        onPress: addSpotlight,
        pulsing: isRunning(me?.spotlightOfferExpireDate),
      }}
    />
  );
}
