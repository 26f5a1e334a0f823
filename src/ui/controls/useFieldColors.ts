import type { ColorValue } from 'react-native';
import { readableColor } from '@/core/theme/readable';
import { useTheme } from '@/core/theme/useTheme';

/** The default ground of a text field is light in every theme, so the text on it is dark in every theme. */
export function useFieldColors(background: string | undefined, placeholder: ColorValue | undefined) {
  const theme = useTheme();
  const backgroundColor = background ?? theme.textInput.bg;
  const readable = (color: string) => readableColor(color, backgroundColor, theme);
  return {
    backgroundColor,
    color: readable(theme.textInput.fg),
    placeholderColor: typeof placeholder === 'string' ? readable(placeholder) : undefined,
  };
}
