import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import Animated, { SlideInUp, SlideOutUp, useSharedValue } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { LinearGradient } from '@/device/views/LinearGradient';
import { Touchable } from '@/ui/controls/Touchable';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import type { AppNotif } from './appNotif';
import { closeNotification, getNotification } from './queue';
import { TimerProgress } from './TimerProgress';

type Props = {
  notif: AppNotif;
  /** After a tap, which has closed the banner. */
  onPress?: () => void;
  /** After the close button; not after a swipe or the countdown. */
  onClose?: () => void;
  /** In place of title and message. It takes its own presses. */
  content?: ReactNode;
};

const SWIPE_RANGE = 50;
const entrance = SlideInUp.delay(150).duration(500);
const exit = SlideOutUp.duration(500);

export function AppNotification({ notif, onPress, onClose, content }: Props) {
  const { t } = useLocale();
  const { colors, paperBg, textColor } = useTheme();
  const swipe = useSwipeUp(() => close());

  function close(then?: () => void) {
    // It can still be touched while it slides out.
    if (!getNotification(notif.id)) return;
    closeNotification(notif.id);
    then?.();
  }

  return (
    <Animated.View
      testID="banner"
      // In a browser an animated view loses this as a style.
      pointerEvents="box-none"
      aria-live="polite"
      entering={entrance}
      exiting={exit}
      style={styles.place}
    >
      <GestureDetector gesture={swipe}>
        <View collapsable={false} style={styles.card}>
          <LinearGradient colors={colors.gradientPrimary} start={[0, 0]} end={[1, 0]} style={styles.frame}>
            <Paper padding={0} borderRadius={10} alignItems="stretch">
              {content ?? (
                <Touchable activeOpacity={1} onPress={() => close(onPress)}>
                  <BannerTexts title={notif.title} message={notif.message} />
                </Touchable>
              )}
            </Paper>
          </LinearGradient>
          {notif.timer ? <TimerProgress timer={notif.timer} onEnd={() => close()} /> : null}
        </View>
      </GestureDetector>
      <Touchable
        aria-label={t('Close notification')}
        onPress={() => close(onClose)}
        style={[styles.cross, { backgroundColor: paperBg, borderColor: colors.gradientPrimary[1] }]}
      >
        <XMarkIcon size={18} strokeWidth={2.5} color={textColor} />
      </Touchable>
    </Animated.View>
  );
}

export function BannerTexts({ title, message }: Pick<AppNotif, 'title' | 'message'>) {
  return (
    <View style={styles.texts}>
      <StyledText weight={700}>{title}</StyledText>
      <StyledText size={15}>{message}</StyledText>
    </View>
  );
}

function useSwipeUp(onSwipe: () => void) {
  // The gesture's own translation counts only from where it was recognised.
  const startY = useSharedValue(0);
  return Gesture.Pan()
    .runOnJS(true)
    .onBegin(({ absoluteY }) => startY.set(absoluteY))
    .onEnd(({ absoluteY }, completed) => {
      if (completed && startY.get() - absoluteY >= SWIPE_RANGE) onSwipe();
    });
}

const CROSS = 36;
const MARGIN = 20;

const styles = StyleSheet.create({
  // It holds the cross's overhang too: Android hands a view no touch outside its parent.
  place: {
    position: 'absolute',
    top: 60 - CROSS / 2,
    left: 0,
    right: 0,
    paddingTop: CROSS / 2,
    paddingHorizontal: MARGIN,
  },
  card: { borderRadius: 12, overflow: 'hidden', boxShadow: '0 4px 16px rgba(0, 0, 0, 0.35)' },
  frame: { padding: 2 },
  texts: { gap: 3, paddingVertical: 14, paddingHorizontal: 16 },
  cross: {
    position: 'absolute',
    top: 0,
    right: MARGIN - CROSS / 2,
    width: CROSS,
    height: CROSS,
    borderRadius: CROSS / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
