import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { hapticImpactLight } from '@/device/system/haptics';
import { LinearGradient } from '@/device/views/LinearGradient';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { StyledText } from '@/ui/text/StyledText';

export const ADD_REEL_GLYPH = { iconLib: 'MaterialCommunityIcons', iconName: 'movie-open-plus' } as const;

type RingSize = {
  size: number;
  /** How much smaller the inner circle is: the ring shows half of it on each side. */
  borderWidth?: number;
};

export function openMyReels() {
  hapticImpactLight();
  navigate('MyReelsScreen');
}

/** A reel in a ring. It opens its owner's reels. */
export function PromoteReelItem({ reel, ...ring }: RingSize & { reel: ReelFragment }) {
  const { t } = useLocale();
  const { _id: userId, username } = reel.user;
  const open = () =>
    navigate('ReelsScreen', { reel, userId, username: username ?? undefined, feedType: 'USER', index: 0 });
  return (
    <Ring {...ring} label={username ?? t('Videos')} onPress={open}>
      <Picture
        source={reel.thumbnailUrl ? { uri: reel.thumbnailUrl } : null}
        blurhash={reel.thumbnailBlurhash}
        fadeIn={1000}
        style={StyleSheet.absoluteFill}
      />
    </Ring>
  );
}

/** An empty ring that invites the member to add a reel. */
export function PromoteReelSkeleton(ring: RingSize) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Ring {...ring} label={t('Add')} onPress={openMyReels}>
      <GradientIcon {...ADD_REEL_GLYPH} size={26} gradients={colors.gradientGold} />
      {ring.size >= 90 && (
        <StyledText size={13} weight={600} color={colors.white} numberOfLines={1}>
          {t('Add')}
        </StyledText>
      )}
    </Ring>
  );
}

type RingProps = RingSize & { label: string; onPress: () => void; children: ReactNode };

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
const rising = { start: { x: 0, y: 1 }, end: { x: 1, y: 0 } };

function Ring({ size, borderWidth = 8, label, onPress, children }: RingProps) {
  const { colors, paperBg } = useTheme();
  const paint = { backgroundColor: colors.dark, borderColor: paperBg };
  return (
    <Touchable aria-label={label} activeOpacity={0.6} onPress={() => onPress()}>
      <LinearGradient colors={colors.gradientLogo} {...rising} style={[styles.centred, disc(size)]}>
        <View style={[styles.centred, styles.inner, disc(size - borderWidth), paint]}>
          <Ground color={colors.dark}>{children}</Ground>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  inner: { borderWidth: 3, overflow: 'hidden' },
});
