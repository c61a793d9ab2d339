import type { ReactNode } from 'react';
import type { Theme } from './theme';
import { ThemeContext } from './useTheme';

interface ThemeProviderProps {
  theme: Theme;
  children: ReactNode;
}

export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}
