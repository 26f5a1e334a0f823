import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { REEL_CARD_HEIGHT, SPACING } from '@/core/constants';
import { useMeQuery } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useTheme } from '@/core/theme/useTheme';
import { Spotlights } from '@/features/credits/spotlights/Spotlights';
import { LIVE_STRIP_HEIGHT, LiveUsers } from '@/features/live/LiveUsers';
import { PhotoPrompt } from '@/features/media/photos/PhotoPrompt';
import { AlertPush } from '@/features/notifications/push/AlertPush';

/** The head of the home screen's grid. */
export function AboveReels() {
  const { me, error } = useMeQuery();
  const { profile, error: profileError } = useProfile();
  const { colors } = useTheme();
  // The reels' first rows go first: drawing the strips must not hold them up.
  const known = useDeferredValue(Boolean(me && profile));
  return (
    <View style={styles.column}>
      {known ? (
        <>
          <Spotlights height={REEL_CARD_HEIGHT} />
          <View style={styles.live}>
            <LiveUsers />
          </View>
        </>
      ) : (
        !error && !profileError && <View style={styles.room} />
      )}
      <AlertPush />
      <PhotoPrompt iconSize={32} gradients={colors.gradientPrimary} />
    </View>
  );
}

const LIVE_PADDING = 5;

const styles = StyleSheet.create({
  column: { gap: SPACING, paddingTop: 5, paddingBottom: SPACING },
  live: { paddingVertical: LIVE_PADDING },
  // Of both strips and the gap between them: what stands below must not move when they come.
  room: { height: REEL_CARD_HEIGHT + SPACING + LIVE_STRIP_HEIGHT + 2 * LIVE_PADDING },
});
