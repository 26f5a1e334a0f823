import { createContext, use } from 'react';
import { darkStyledTheme } from './themes';

export const ThemeContext = createContext(darkStyledTheme);

export const useTheme = () => use(ThemeContext);
