import { createContext } from 'react';

export interface SlideShowPosition {
  itemsCount: number;
  /** The page now shown, from 0. */
  localIndex: number;
}

/** What is drawn over a slideshow reads here where it stands. */
export const SlideShowContext = createContext<Partial<SlideShowPosition>>({});
