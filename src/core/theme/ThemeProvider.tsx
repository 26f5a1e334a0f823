/*
 * Hands the theme whole to our own context, and picks one of two paper themes for the material
 * controls. Only the name 'dark' picks the dark one; each other name gets the light one.
 */
import type { ReactNode } from 'react';
import { ThemeProvider as MaterialThemeProvider } from 'react-native-paper';
import { darkPaperTheme, lightPaperTheme } from './paperThemes';
import type { StyledTheme } from './themes';
import { ThemeContext } from './useTheme';

/** Paints our own views and the material controls below it. */
export function ThemeProvider({ theme, children }: { theme: StyledTheme; children: ReactNode }) {
  return (
    <ThemeContext value={theme}>
      <MaterialThemeProvider theme={theme.name === 'dark' ? darkPaperTheme : lightPaperTheme}>
        {children}
      </MaterialThemeProvider>
    </ThemeContext>
  );
}
