import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ChatBubbleOvalLeftIcon from 'react-native-heroicons/solid/ChatBubbleOvalLeftIcon';
import HeartIcon from 'react-native-heroicons/solid/HeartIcon';
import PlayIcon from 'react-native-heroicons/solid/PlayIcon';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { UserReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { Ground } from '@/core/theme/Ground';
import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { numberToShortString } from '@/model/counts';
import { Touchable } from '@/ui/controls/Touchable';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';

export type CardSize = { width: number; height: number; borderRadius?: number };

type FrameProps = CardSize & { color?: string; children?: ReactNode };

/** The frame of a card, with its content in the centre. */
export function CardContainer({ borderRadius = 12, color, children, ...size }: FrameProps) {
  const { paperBg } = useTheme();
  const backgroundColor = color ?? paperBg;
  return (
    <View style={[styles.frame, size, { borderRadius, backgroundColor }]}>
      <Ground color={backgroundColor}>{children}</Ground>
    </View>
  );
}

type AvatarProps = {
  member: Pick<UserReelFragment, 'username' | 'profilePhoto' | 'lastActive' | 'showOnlineStatus'>;
  onPress: () => void;
  /** From the card's top-left corner. */
  inset?: number;
  ring?: Gradient;
  fadeDelay?: number;
};

/** Whose card it is, over its top-left corner. */
export function CardAvatar({ member, onPress, inset = 6, ring, fadeDelay = 0 }: AvatarProps) {
  return (
    <Animated.View entering={FadeIn.delay(fadeDelay)} style={[styles.avatar, { top: inset, left: inset }]}>
      <Touchable aria-label={member.username} onPress={() => onPress()}>
        <MemberAvatar member={member} size={40} borderGradient={ring} />
      </Touchable>
    </Animated.View>
  );
}

/** The lines over a card's foot. Touches pass through them. */
export function ViewsContainer({ children }: { children: ReactNode }) {
  return <View style={styles.lines}>{children}</View>;
}

const counters = {
  views: { Icon: PlayIcon, name: 'Views' },
  likes: { Icon: HeartIcon, name: 'Likes' },
  comments: { Icon: ChatBubbleOvalLeftIcon, name: 'Comments' },
} as const;

export function CardCount({ of, count }: { of: keyof typeof counters; count: number }) {
  const { t } = useLocale();
  const { Icon, name } = counters[of];
  return (
    <View accessible role="img" aria-label={`${t(name)}: ${count}`} style={styles.count}>
      <Icon size={16} color="white" stroke="black" strokeOpacity={0.5} />
      <StyledText size={12} weight={900} color="white" shadow="black">
        {numberToShortString(count)}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center', gap: 5 },
  avatar: { position: 'absolute' },
  lines: { position: 'absolute', left: 10, right: 0, bottom: 10, gap: 5, pointerEvents: 'none' },
  count: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
