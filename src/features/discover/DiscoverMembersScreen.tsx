import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, SlideInRight } from 'react-native-reanimated';
import { SPACING } from '@/core/constants';
import { BannerAd } from '@/features/ads/slots/BannerAd';
import { Spotlights } from '@/features/credits/spotlights/Spotlights';
import { useWidth } from '@/ui/layout/windowSize';
import { CardGrid, type CardPair } from './cards/CardGrid';

declare module '@/core/navigation/routes' {
  interface Routes {
    DiscoverMembersScreen: undefined;
  }
}

const pairs: CardPair[] = [
  ['new_members', 'recent_active'],
  ['seeking_love', 'seeking_friends'],
  ['seeking_hookup', 'seeking_dates'],
  ['seeking_chat', 'walking'],
  ['love_beaches', 'party_people'],
  ['gym_people', 'love_travels'],
  ['cooking', 'music'],
  ['dog_lovers', 'foodies'],
  ['horse_lovers', 'bikers'],
  ['gamers', 'road_trips'],
  ['series', 'coffee'],
];

export function DiscoverMembersScreen() {
  return <CardGrid pairs={pairs} header={<AboveInterests />} />;
}

function AboveInterests() {
  const width = useWidth();
  return (
    <View style={styles.head}>
      <Animated.View entering={FadeIn}>
        <Spotlights />
      </Animated.View>
      <Animated.View entering={SlideInRight.delay(300)} style={styles.banner}>
        <BannerAd adUnitType="DiscoverBanner" width={width - 20} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACING, paddingTop: 5, paddingBottom: SPACING },
  banner: { alignItems: 'center' },
});
