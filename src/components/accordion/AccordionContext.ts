import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** How far the accordion around the reader is open, from 0 to 1. */
export const AccordionContext = createContext<{ animatedValue?: SharedValue<number> }>({});
