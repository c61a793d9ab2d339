import { createContext, type ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

/** Renders the text inputs inside a bottom sheet, so that the sheet moves up for the keyboard. */
export const SheetTextInputContext = createContext<((props: TextInputProps) => ReactNode) | null>(null);
