import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { AdUnitType } from '@/core/ads/adUnits';
import { BannerAd } from '@/features/ads/slots/BannerAd';
import { Spotlights } from '@/features/credits/spotlights/Spotlights';
import { LiveUsers } from '@/features/live/LiveUsers';
import { AlertPush } from '@/features/notifications/push/AlertPush';
import { useWidth } from '@/ui/layout/windowSize';

export function AboveChats() {
  return (
    <View style={styles.column}>
      <Spotlights />
      <AlertPush />
      <LiveUsers />
      <Banner />
    </View>
  );
}

/** It keeps its room while the screen is out of focus, so that the rows don't jump on the way into a chat. */
function Banner() {
  const focused = useIsFocused();
  const width = useWidth() - 10;
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View style={[styles.slot, { minHeight }]}>
      {focused && (
        <Animated.View
          entering={SlideInRight.delay(300)}
          onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setMinHeight(layout.height)}
        >
          <BannerAd adUnitType={AdUnitType.ChatListBanner} width={width} autoRefresh />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingVertical: 10, gap: 10 },
  slot: { alignSelf: 'stretch', alignItems: 'center', overflow: 'hidden' },
});
