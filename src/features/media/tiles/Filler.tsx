import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import type { IconComponent } from '@/ui/icons/ReadableIcon';
import { StyledText } from '@/ui/text/StyledText';
import { Tile } from './Tile';

export type FillerProps = { size: number; onPress: () => void };

type Props = FillerProps & { Glyph: IconComponent; text: TextKey };

/** An empty place that asks to be filled. */
export function Filler({ size, onPress, Glyph, text }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Tile size={size} onPress={() => onPress()}>
      <Glyph size={30} color={colors.gray} />
      <StyledText size={12} align="center" color={colors.gray}>
        {t(text)}
      </StyledText>
    </Tile>
  );
}
