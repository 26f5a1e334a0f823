import { StyleSheet, View } from 'react-native';
import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { LinearGradient } from '@/device/views/LinearGradient';
import { colonsToEmoji } from '@/model/text/emoji';
import { getImageSource } from '@/ui/imageSources';
import { StyledText } from '@/ui/text/StyledText';
import { OnlineDot } from './OnlineDot';

const DEFAULT_BLURHASH = 'KOD[qP}D^N0}5lO==x-Br=';

export type AvatarProps = {
  size: number;
  imageUrl?: string | null;
  blurhash?: string | null;
  /** The file name of the carried picture that stands in for a missing `imageUrl`. */
  defaultAsset?: string;
  borderWidth?: number;
  borderGradient?: Gradient;
  online?: boolean;
  moodEmoji?: string | null;
  /** Shows only the placeholder, never the picture. */
  blur?: boolean;
  /** Whom it shows, for screen readers, where no name stands beside it. */
  label?: string;
};

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

export function Avatar(props: AvatarProps) {
  const {
    size,
    imageUrl,
    blurhash,
    defaultAsset,
    borderWidth = 2,
    borderGradient,
    online,
    moodEmoji,
    blur,
    label,
  } = props;
  const { colors, paperBg } = useTheme();
  const inner = size - borderWidth;
  const badge = (size * 12) / 50;
  const paper = { backgroundColor: paperBg, borderColor: paperBg, borderWidth: inner > 40 ? 2 : 1 };

  return (
    <View style={{ width: size, height: size }}>
      <LinearGradient
        colors={borderGradient ?? colors.gradientSecondary}
        end={{ x: 0, y: 1 }}
        style={[styles.centred, disc(size)]}
      >
        <View style={[styles.centred, styles.clipping, disc(inner), paper]}>
          <Picture
            source={blur ? null : getImageSource(imageUrl, defaultAsset)}
            blurhash={blurhash || DEFAULT_BLURHASH}
            label={label}
            style={disc(size - 2 * borderWidth)}
          />
        </View>
      </LinearGradient>
      {online && <OnlineDot size={badge} style={styles.dot} />}
      {moodEmoji ? (
        <View style={[styles.mood, disc((size * 16) / 50)]}>
          <StyledText size={badge} allowFontScaling={false}>
            {colonsToEmoji(moodEmoji)}
          </StyledText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  clipping: { overflow: 'hidden' },
  dot: { right: 0, bottom: 2 },
  mood: { position: 'absolute', top: -2, left: -2 },
});
