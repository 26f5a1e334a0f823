import { createContext, type ReactNode, use } from 'react';
import type { ColorValue } from 'react-native';
import { type Mark, readableColor } from './readable';
import type { StyledTheme } from './themes';
import { useTheme } from './useTheme';

const GroundContext = createContext<string | undefined>(undefined);

/** Tells the texts below what they are written on. It paints nothing; without it they assume the screen's colour. */
export function Ground({ color, children }: { color: ColorValue | undefined; children: ReactNode }) {
  const beneath = use(GroundContext);
  const covers = typeof color === 'string' && color !== 'transparent';
  return <GroundContext value={covers ? color : beneath}>{children}</GroundContext>;
}

/** Over a photo, a clip or a shade there is no telling: the texts below keep their colours. */
export function OnPicture({ children }: { children: ReactNode }) {
  return <Ground color="unknown">{children}</Ground>;
}

/** White, black or a colour of its own on a plain screen or card is meant for what lies between, mostly a picture. */
function isMeantForOtherGround(color: string, ground: string, theme: StyledTheme) {
  const { white: _white, dark: _dark, ...accents } = theme.colors;
  const followsTheme = [...Object.values(accents).flat(), theme.textInput.placeholderColor].includes(color);
  return !followsTheme && [theme.screenBg, theme.paperBg, theme.modalBg, theme.headerBg].includes(ground);
}

/** The colour beneath, or "unknown" over a picture. */
export function useGround() {
  const { screenBg } = useTheme();
  return use(GroundContext) ?? screenBg;
}

/** Gives the colour for a text or a glyph here: the wanted one, unless the theme leaves it unreadable. */
export function useReadableColors(mark?: Mark) {
  const theme = useTheme();
  const ground = useGround();
  return (color: string) =>
    isMeantForOtherGround(color, ground, theme) ? color : readableColor(color, ground, theme, mark);
}

/** Without a colour it is that of the texts. */
export function useReadable(wanted?: string, mark?: Mark) {
  const { textColor } = useTheme();
  return useReadableColors(mark)(wanted ?? textColor);
}
