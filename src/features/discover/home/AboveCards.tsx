import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import { REEL_CARD_HEIGHT, SPACING } from '@/core/constants';
import { useMeQuery } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { AppBanner } from '@/features/ads/house/AppBanner';
import { Reels } from '@/features/discover/reels/Reels';
import { PhotoPrompt } from '@/features/media/photos/PhotoPrompt';
import { AlertPush } from '@/features/notifications/push/AlertPush';
import { Pending } from '@/ui/feedback/Pending';
import { useWidth } from '@/ui/layout/windowSize';

export function AboveCards() {
  const { me, error, refetchMe } = useMeQuery();
  const width = useWidth();
  const { colors } = useTheme();
  return (
    <View style={styles.head}>
      <View style={styles.strip}>
        {me ? (
          <Animated.View entering={FadeIn}>
            <Reels feedType="PROMOTED" />
          </Animated.View>
        ) : (
          error && <Pending error={error} onRetry={refetchMe} />
        )}
      </View>
      <Animated.View entering={ZoomIn.delay(300)}>
        <AppBanner width={width} />
      </Animated.View>
      <AlertPush />
      <PhotoPrompt iconSize={36} gradients={colors.gradientSecondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACING, paddingTop: 5, paddingBottom: SPACING },
  strip: { minHeight: REEL_CARD_HEIGHT + 5, justifyContent: 'center' },
});
