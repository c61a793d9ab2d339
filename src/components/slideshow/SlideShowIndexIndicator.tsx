import { createContext, use } from 'react';
import { Box } from '../primitives/Box';

interface SlideShowPosition {
  itemsCount: number;
  /** Index of the current page. */
  localIndex: number;
}

/** The position of the surrounding slideshow, for components that are rendered over its pages. */
export const SlideShowContext = createContext<Partial<SlideShowPosition>>({});

export const SLIDESHOW_INDEX_INDICATOR_BUBBLE_DIMENSIONS = 10;

/** One dot for each page, with the current one highlighted. */
export function SlideShowIndexIndicator() {
  const { itemsCount = 0, localIndex = 0 } = use(SlideShowContext);
  return (
    <Box
      role="img"
      accessible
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
