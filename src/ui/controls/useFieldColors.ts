import { useTheme } from '@/core/theme/useTheme';

/** The default ground of a text field is light in every theme, so the text on it is dark in every theme. */
export function useFieldColors(background: string | undefined) {
  const { textInput, colors, onDarkGround } = useTheme();
  const backgroundColor = background ?? textInput.bg;
  const lightOnLight = onDarkGround && backgroundColor === textInput.bg;
  return { backgroundColor, color: lightOnLight ? colors.dark : textInput.fg };
}
