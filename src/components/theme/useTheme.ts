import { createContext, use } from 'react';
import { getTheme, type Theme } from './theme';

export function useTheme(): Theme {
  return use(ThemeContext);
}

export const ThemeContext = createContext(getTheme(false));
