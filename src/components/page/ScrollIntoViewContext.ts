import { createContext } from 'react';
import type { View } from 'react-native';

/** Scrolls the nearest scroll view made for forms until the view shows; null where there is none. */
export const ScrollIntoViewContext = createContext<((view: View) => void) | null>(null);
