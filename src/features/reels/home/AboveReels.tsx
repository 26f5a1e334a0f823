import { StyleSheet, View } from 'react-native';
import { REEL_CARD_HEIGHT, SPACING } from '@/core/constants';
import { useMe } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useTheme } from '@/core/theme/useTheme';
import { Spotlights } from '@/features/credits/spotlights/Spotlights';
import { LiveUsers } from '@/features/live/LiveUsers';
import { PhotoPrompt } from '@/features/media/photos/PhotoPrompt';
import { AlertPush } from '@/features/notifications/push/AlertPush';

/** The head of the home screen's grid. */
export function AboveReels() {
  const me = useMe();
  const { profile } = useProfile();
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      {me && profile && <Spotlights height={REEL_CARD_HEIGHT} />}
      {me && profile && (
        <View style={styles.live}>
          <LiveUsers />
        </View>
      )}
      <AlertPush />
      <PhotoPrompt iconSize={32} gradients={colors.gradientPrimary} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACING, paddingTop: 5, paddingBottom: SPACING },
  live: { paddingVertical: 5 },
});
