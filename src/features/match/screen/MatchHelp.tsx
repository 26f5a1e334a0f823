import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import type { Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { useHeight } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

type Hint = {
  glyph: Glyph;
  gesture: TextKey;
  effect: TextKey;
  color: 'orange' | 'green' | 'red';
  size: number;
  /** How far below the middle of the window it begins. */
  below: number;
  column: ViewStyle;
};

const centred = (width: number) => ({ color: 'orange', size: 20, column: { width } }) as const;

const hints: Hint[] = [
  {
    glyph: { iconLib: 'MaterialIcons', iconName: 'swipe-up' },
    gesture: 'Swipe up',
    effect: 'HOT LIKE',
    below: -250,
    ...centred(200),
  },
  {
    glyph: { iconLib: 'MaterialIcons', iconName: 'swipe-left' },
    gesture: 'Swipe left',
    effect: 'NO',
    below: -120,
    color: 'red',
    size: 22,
    column: { width: 170, left: 0 },
  },
  {
    glyph: { iconLib: 'MaterialIcons', iconName: 'swipe-right' },
    gesture: 'Swipe right',
    effect: 'YES',
    below: -120,
    color: 'green',
    size: 22,
    column: { width: 170, right: 0 },
  },
  {
    glyph: { iconLib: 'MaterialIcons', iconName: 'swipe-down' },
    gesture: 'Swipe down',
    effect: 'SHOW PROFILE',
    below: 0,
    ...centred(200),
  },
  {
    glyph: { iconLib: 'MaterialCommunityIcons', iconName: 'gesture-tap' },
    gesture: 'Tap',
    effect: 'SHOW / HIDE CONTROLS',
    below: 150,
    ...centred(300),
  },
];

/** Below this height the last hint would run into the closing line. */
const ROOMY = 780;

export function MatchHelp({ onTap }: { onTap?: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const height = useHeight();
  const squeeze = Math.min(1, height / ROOMY);
  return (
    <Touchable activeOpacity={1} onPress={onTap} style={styles.layer}>
      <OnPicture>
        {hints.map(({ glyph, gesture, effect, color, size, below, column }) => (
          <View key={gesture} style={[styles.hint, column, { top: height / 2 + below * squeeze }]}>
            <GradientIcon {...glyph} size={50 * squeeze} gradients={colors.gradientLogo} />
            <StyledText size={22 * squeeze} weight={900} color={colors.white} align="center">
              {t(gesture)}
            </StyledText>
            <StyledText size={size * squeeze} weight={900} color={colors[color]} align="center">
              {t(effect)}
            </StyledText>
          </View>
        ))}
        <StyledText size={18} color={colors.gray} style={[styles.hint, { bottom: 100 * squeeze }]}>
          {t('Tap to close info')}
        </StyledText>
      </OnPicture>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  hint: { position: 'absolute', alignItems: 'center' },
});
