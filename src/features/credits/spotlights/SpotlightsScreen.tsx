import { useQuery } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { SPOTLIGHTS_FULL } from '@/api/main/credits';
import type { FullSpotlight } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useProfile } from '@/core/members/useProfile';
import { useTrack } from '@/core/members/useTrack';
import { useTheme } from '@/core/theme/useTheme';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { useWidth } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { CentredPulse } from '@/ui/widgets/Pulse';
import { SpotlightCard } from './SpotlightCard';
import { useAddSpotlight } from './useAddSpotlight';

declare module '@/core/navigation/routes' {
  interface Routes {
    SpotlightsScreen: undefined;
  }
}

const AMOUNT = 50;
const AD_CHANCE = 0.4;

export function SpotlightsScreen() {
  const { t } = useLocale();
  const { profile, loading } = useProfile();
  const placeUnknown = loading && !profile;
  const query = useQuery(SPOTLIGHTS_FULL, {
    variables: { amount: AMOUNT, country: profile?.location?.country },
    fetchPolicy: 'cache-and-network',
    skip: placeUnknown,
  });
  const openMember = useOpenMember();
  const track = useTrack();
  const { withInterstitial } = useAdNetworkInterstitial();
  const width = Math.min(useWidth() - 40, 500);
  useHeader({ right: <AddButton /> });

  function show({ user }: FullSpotlight) {
    openMember(user);
    track('spotlight_card_user_pressed');
    withInterstitial(AD_CHANCE);
  }

  return (
    <List
      testID="spotlight-cards"
      items={query.data?.spotlights.nodes ?? []}
      keyOf={({ _id }) => _id}
      renderItem={(spotlight) => (
        <SpotlightCard
          spotlight={spotlight}
          width={width}
          height={1.5 * width}
          onOpen={() => show(spotlight)}
        />
      )}
      loading={placeUnknown || query.loading}
      error={query.data ? undefined : query.error}
      empty={<StyledText align="center">{t('No members found right now.')}</StyledText>}
      reload={() => query.refetch()}
      padding={20}
      gap={15}
      endSpace={65}
    />
  );
}

function AddButton() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const addSpotlight = useAddSpotlight();
  return (
    <View style={styles.centred}>
      <CentredPulse size={60} />
      <HeaderIcon
        type="AddNew"
        label={t('Add spotlight')}
        circleGradients={[colors.purple, colors.pink]}
        iconColor={colors.white}
        onPress={addSpotlight}
      />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
