import { createContext } from 'react';
import { getTheme } from './theme';

export const ThemeContext = createContext(getTheme(false));
