import { createContext } from 'react';
import type { CardSelectableColor } from './cardSelectableColors';

/** What a selectable card tells its texts, so that they follow its state. */
export const CardSelectableContext = createContext<{ isSelected?: boolean; color?: CardSelectableColor }>({});
