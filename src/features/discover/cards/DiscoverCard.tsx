import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import type { ImageSource } from '@/ui/imageSources';
import { StyledText } from '@/ui/text/StyledText';
import { StyledTextResized } from '@/ui/text/StyledTextResized';

type Props = {
  title: TextKey;
  subtitle?: string;
  width: number;
  height: number;
  image: ImageSource;
  onPress: () => void;
  /** At the foot. Like `corner`, it takes its own taps. */
  button?: ReactNode;
  /** At the top left. */
  corner?: ReactNode;
};

const SHADOW = 'rgba(0, 0, 0, 0.45)';

export function DiscoverCard({ title, subtitle, width, height, image, onPress, button, corner }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  // The tile doesn't grow with its texts.
  const ink = { color: colors.white, shadow: SHADOW, maxFontSizeMultiplier: 1.1 };
  return (
    <View testID="discover-card" style={{ width, height }}>
      <Touchable onPress={() => onPress()} style={[styles.tile, { backgroundColor: colors.dark }]}>
        <Picture source={image} fadeIn={150} style={StyleSheet.absoluteFill} />
        <View style={styles.above} />
        <OnPicture>
          <StyledTextResized
            {...ink}
            text={t(title)}
            size={32}
            weight={900}
            maxCharacters={width > 190 ? 8 : 7}
          />
          {subtitle ? (
            <StyledText {...ink} weight={600}>
              {subtitle}
            </StyledText>
          ) : null}
        </OnPicture>
        <View style={styles.below} />
      </Touchable>
      {button ? <View style={styles.button}>{button}</View> : null}
      {corner ? <View style={styles.corner}>{corner}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    paddingLeft: 10,
    paddingRight: 4,
    borderRadius: 4,
    overflow: 'hidden',
  },
  // The texts stand in the middle. Long ones grow downwards first, clear of the picture's subject.
  above: { flexBasis: '34%', flexGrow: 1, flexShrink: 1 },
  below: { flexBasis: '34%', flexGrow: 1, flexShrink: 1000 },
  button: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 10,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  corner: { position: 'absolute', top: 10, left: 10, pointerEvents: 'box-none' },
});
