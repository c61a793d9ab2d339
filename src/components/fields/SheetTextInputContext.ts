import { createContext, type ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

/** How a bottom sheet draws the text inputs of its content, so that it makes room for their keyboard. */
export const SheetTextInputContext = createContext<((props: TextInputProps) => ReactNode) | null>(null);
