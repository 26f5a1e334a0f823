import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import type { Gradient } from '@/core/theme/themes';
import { numberToShortString } from '@/model/counts';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon, type Glyph } from '@/ui/icons/CustomIcon';
import { GradientCustomIcon } from '@/ui/icons/GradientCustomIcon';
import { StyledText } from '@/ui/text/StyledText';

type Props = { label: TextKey; count?: number; onPress: () => unknown; children: ReactNode };

const GLYPH_SIZE = 28;
const BOX = 32;

/** One button of a reel's column. */
export function Control({ label, count, onPress, children }: Props) {
  const { t } = useLocale();
  return (
    <Touchable aria-label={t(label)} hitSlop={5} onPress={() => onPress()} style={styles.control}>
      {children}
      {count !== undefined && (
        <StyledText size={14} color="white" shadow="black" maxFontSizeMultiplier={1.3}>
          {numberToShortString(count)}
        </StyledText>
      )}
    </Touchable>
  );
}

/** White, unless it is given a fill. */
export function ControlGlyph({
  fill,
  size = GLYPH_SIZE,
  ...glyph
}: Glyph & { fill?: Gradient; size?: number }) {
  const icon = <CustomIcon {...glyph} size={size} color="white" />;
  return fill ? (
    <GradientCustomIcon icon={icon} size={BOX} gradients={fill} />
  ) : (
    <View style={styles.box}>{icon}</View>
  );
}

/** Zooms in a moment after its page, and without a wait from one form to the other. */
export function Zooming({ on = false, children }: { on?: boolean; children: ReactNode }) {
  const [first] = useState(on);
  const [hasSwitched, setHasSwitched] = useState(false);
  if (on !== first && !hasSwitched) setHasSwitched(true);
  return (
    <Animated.View key={String(on)} entering={hasSwitched ? ZoomIn : ZoomIn.delay(400)} exiting={ZoomOut}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  control: { minWidth: 44, alignItems: 'center' },
  box: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
});
