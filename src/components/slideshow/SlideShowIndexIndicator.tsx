import { createContext, use } from 'react';
import { Box } from '../primitives/Box';

export interface SlideShowPosition {
  itemsCount: number;
  /** The page now shown, from 0. */
  localIndex: number;
}

/** What is drawn over a slideshow reads here where it stands. */
export const SlideShowContext = createContext<Partial<SlideShowPosition>>({});

export const SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS = 10;

/** One dot for each page. */
export function SlideShowIndexIndicator() {
  const { itemsCount = 0, localIndex = 0 } = use(SlideShowContext);
  return (
    <Box
      role="img"
      aria-label={`${localIndex + 1} / ${itemsCount}`}
      flexDirection="row"
      justifyContent="center"
      gap="sToM"
    >
      {Array.from({ length: itemsCount }, (_, index) => (
        <Box
          key={index}
          width={SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS}
          height={SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS}
          backgroundColor={index === localIndex ? 'primary' : 'secondary'}
          style={{ borderRadius: SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS / 2 }}
        />
      ))}
    </Box>
  );
}
