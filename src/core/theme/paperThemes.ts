/*
 * Both themes spread the kit's light theme, so a colour not replaced here keeps its light default,
 * even in the dark one.
 */
import { MD3LightTheme as kitDefault } from 'react-native-paper';

export const lightPaperTheme = {
  ...kitDefault,
  name: 'light',
  colors: { ...kitDefault.colors, primary: '#E0357D', accent: 'yellow' },
  bg1: '#FFF',
};

export const darkPaperTheme = {
  ...kitDefault,
  name: 'dark',
  colors: { ...kitDefault.colors, primary: '#F2597A', text: '#FFF', accent: 'yellow' },
  bg1: '#242526',
};
