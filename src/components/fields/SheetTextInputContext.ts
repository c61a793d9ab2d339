import { type ComponentType, createContext } from 'react';
import type { TextInputProps } from 'react-native';

/** Bottom sheets give their content the input whose keyboard they take into account. */
export const SheetTextInputContext = createContext<ComponentType<TextInputProps> | null>(null);
