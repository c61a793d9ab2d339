import type { Theme } from '@/components/theme/theme';

export const RidePictureSizes = { Large: 'large', Small: 'small' } as const;
export type RidePictureSize = (typeof RidePictureSizes)[keyof typeof RidePictureSizes];

export const RIDE_SCROLL_VIEW_HORIZONTAL_PADDING = 'm';
const RIDE_OBJECT_SMALL_PICTURE_DIMENSIONS = 50;
export const RIDE_OBJECT_PICTURE_MARGIN = 's';
export const RIDE_OBJECT_MAX_SMALL_PICTURES = 3;

interface PicturePlace {
  size: RidePictureSize;
  windowWidth: number;
  theme: Theme;
  hasMultipleImages: boolean;
  /** Width of the borders and paddings around the pictures. */
  additionalWidth?: number;
}

/** The large picture is as high as the column of small ones, and fills the width beside this column. */
export function getRidePictureDimensions({
  size,
  windowWidth,
  theme: { spacing },
  hasMultipleImages,
  additionalWidth = 0,
}: PicturePlace): { height: number; width: number } {
  const small = RIDE_OBJECT_SMALL_PICTURE_DIMENSIONS;
  if (size !== RidePictureSizes.Large) return { height: small, width: small };

  const gap = spacing[RIDE_OBJECT_PICTURE_MARGIN];
  const column = hasMultipleImages ? gap + small : 0;
  return {
    height: (small + gap) * RIDE_OBJECT_MAX_SMALL_PICTURES - gap,
    width: windowWidth - 2 * spacing[RIDE_SCROLL_VIEW_HORIZONTAL_PADDING] - column - additionalWidth,
  };
}
