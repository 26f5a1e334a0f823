import { StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { BannerAd } from '@/features/ads/slots/BannerAd';
import { useWidth } from '@/ui/layout/windowSize';

export function MatchBanner() {
  const width = useWidth() - 20;
  return (
    <Animated.View entering={ZoomIn.delay(300)} style={styles.slot}>
      <BannerAd adUnitType="MatchBanner" width={width} autoRefresh />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    top: 50,
    left: 10,
    right: 10,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
