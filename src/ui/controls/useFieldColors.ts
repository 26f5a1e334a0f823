import type { ColorValue } from 'react-native';
import { useGround } from '@/core/theme/Ground';
import { readableColor } from '@/core/theme/readable';
import { useTheme } from '@/core/theme/useTheme';
import { contrast } from '@/model/colors';

const LEAST_CONTRAST = 1.05;

/** The default fill of a text field is light in every theme, so the text on it is dark in every theme. */
export function useFieldColors(background: string | undefined, placeholder: ColorValue | undefined) {
  const theme = useTheme();
  const ground = useGround();
  const isSeen = (contrast(theme.textInput.bg, ground) ?? Infinity) >= LEAST_CONTRAST;
  const backgroundColor = background ?? (isSeen ? theme.textInput.bg : theme.paperBg);
  const readable = (color: string) => readableColor(color, backgroundColor, theme);
  return {
    backgroundColor,
    color: readable(theme.textInput.fg),
    placeholderColor: typeof placeholder === 'string' ? readable(placeholder) : undefined,
  };
}
