import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import type { ChatMember } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { AVATAR_SIZE } from './chatMessages';
import { MessageWrapper } from './frames';
import { PartnerPicture } from './PartnerAvatar';

const HOP = 400;
const DOT_DELAYS = [0, 150, 300];

export function TypingIndicator({ user }: { user: ChatMember | undefined }) {
  const { t } = useLocale();
  const { receivedMessageBg } = useTheme();
  return (
    <MessageWrapper side="received" messageOrderType="alone">
      <PartnerPicture user={user} size={AVATAR_SIZE} />
      <View
        role="img"
        aria-label={t('Typing...')}
        style={[styles.bubble, { backgroundColor: receivedMessageBg }]}
      >
        {DOT_DELAYS.map((delay) => (
          <Dot key={delay} delay={delay} />
        ))}
      </View>
    </MessageWrapper>
  );
}

function Dot({ delay }: { delay: number }) {
  const { textColor } = useTheme();
  const lift = useSharedValue(0);
  useEffect(() => {
    lift.set(withDelay(delay, withRepeat(withTiming(1, { duration: HOP }), -1, true)));
  }, [lift, delay]);
  const hopping = useAnimatedStyle(() => ({
    opacity: 0.3 + 0.3 * lift.get(),
    transform: [{ translateY: 2 - 4 * lift.get() }],
  }));
  return <Animated.View style={[styles.dot, { backgroundColor: textColor }, hopping]} />;
}

const styles = StyleSheet.create({
  bubble: {
    height: 36,
    marginLeft: 3,
    paddingHorizontal: 12,
    borderRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
