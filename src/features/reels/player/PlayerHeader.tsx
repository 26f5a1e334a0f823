import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useClose } from '@/core/navigation/useClose';
import { BannerAd } from '@/features/ads/slots/BannerAd';
import { AddReelButton } from '@/features/reels/AddReelButton';
import { CloseCross } from '@/ui/icons/CloseCross';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

/** Stays in place above the pages. */
export function PlayerHeader({ title, showAds }: { title: string; showAds: boolean }) {
  const close = useClose();
  const width = useWidth();
  return (
    <View style={styles.band}>
      {showAds && (
        <Animated.View entering={ZoomIn.delay(300)} style={styles.banner}>
          <BannerAd adUnitType="ReelBanner" width={width - 20} />
        </Animated.View>
      )}
      <View style={styles.line}>
        <StyledText
          role="heading"
          size={20}
          weight={900}
          color="white"
          shadow="black"
          align="center"
          numberOfLines={1}
          style={styles.title}
        >
          {title}
        </StyledText>
        <CloseCross size={40} onPress={close} style={styles.close} />
        <View style={styles.add}>
          <AddReelButton />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 55, left: 0, right: 0, pointerEvents: 'box-none' },
  banner: { height: 60, marginBottom: 10, alignItems: 'center', pointerEvents: 'box-none' },
  line: { height: 34, justifyContent: 'center', pointerEvents: 'box-none' },
  title: { marginHorizontal: 70, pointerEvents: 'none' },
  close: { position: 'absolute', left: 13 },
  add: { position: 'absolute', right: 20 },
});
