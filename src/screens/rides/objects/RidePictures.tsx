import type { RidePhoto } from '@/api/records/rideObject';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { ImagePreset } from '@/components/images/ImagePreset';
import { ProgressiveImage } from '@/components/images/ProgressiveImage';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ImagesSlideShow } from '@/components/slideshow/ImagesSlideShow';
import { useTheme } from '@/components/theme/useTheme';
import { useWindowDimensions } from '@/components/theme/useWindowDimensions';
import { useState } from 'react';
import { RIDE_ACCORDION_BORDER_WIDTH, RIDE_ACCORDION_HORIZONTAL_PADDING } from '../RideAccordion';
import {
  getRidePictureDimensions,
  RIDE_OBJECT_MAX_SMALL_PICTURES,
  RIDE_OBJECT_PICTURE_MARGIN,
  type RidePictureSize,
  RidePictureSizes,
} from './getRidePictureDimensions';

interface RidePicturesProps extends Omit<BoxProps, 'children'> {
  pictures: RidePhoto[];
}

/** One large picture and up to three small ones beside it. A press opens the slide show of all pictures. */
export function RidePictures({ pictures, ...props }: RidePicturesProps) {
  const [focusedIndex, setFocusedIndex] = useState<number>();
  const [first, ...others] = pictures;
  const smallPictures = others.slice(0, RIDE_OBJECT_MAX_SMALL_PICTURES);
  const hiddenCount = others.length - smallPictures.length;
  const getProps = (index: number) => ({
    hasMultipleImages: others.length > 0,
    name: `${ACCESSIBILITY_NAMES.photo} ${index + 1} / ${pictures.length}`,
    onPress: () => setFocusedIndex(index),
  });

  return (
    <Box flexDirection="row" gap={RIDE_OBJECT_PICTURE_MARGIN} {...props}>
      <RidePicture size={RidePictureSizes.Large} urlKey={first?.url_key} {...getProps(0)} />
      {smallPictures.length > 0 && (
        <Box gap={RIDE_OBJECT_PICTURE_MARGIN}>
          {smallPictures.map(({ id, url_key }, index) => (
            <RidePicture
              key={id}
              size={RidePictureSizes.Small}
              urlKey={url_key}
              hiddenCount={index === RIDE_OBJECT_MAX_SMALL_PICTURES - 1 ? hiddenCount : 0}
              {...getProps(index + 1)}
            />
          ))}
        </Box>
      )}
      <ImagesSlideShow
        isOpen={focusedIndex !== undefined}
        images={pictures.map(({ url_key }) => ({ key: url_key }))}
        focusedIndex={focusedIndex}
        onClose={() => setFocusedIndex(undefined)}
      />
    </Box>
  );
}

interface RidePictureProps {
  size: RidePictureSize;
  urlKey: string | undefined;
  hasMultipleImages: boolean;
  /** Number of pictures that only the slide show contains. */
  hiddenCount?: number;
  name: string;
  onPress: () => void;
}

function RidePicture({ size, urlKey, hasMultipleImages, hiddenCount = 0, name, onPress }: RidePictureProps) {
  const theme = useTheme();
  const { width: windowWidth } = useWindowDimensions();
  if (!urlKey) return null;

  const rest = hiddenCount > 0 && `+ ${hiddenCount}`;
  const frame = RIDE_ACCORDION_BORDER_WIDTH + theme.spacing[RIDE_ACCORDION_HORIZONTAL_PADDING];
  const dimensions = getRidePictureDimensions({
    size,
    windowWidth: Math.min(windowWidth, CONTENT_WIDTH.maxWidth),
    theme,
    hasMultipleImages,
    additionalWidth: 2 * frame,
  });

  return (
    <PressableHighlight
      aria-label={rest ? `${name} (${rest})` : name}
      position="relative"
      borderRadius="s"
      overflow="hidden"
      {...dimensions}
      onPress={onPress}
    >
      <ProgressiveImage urlKey={urlKey} preset={ImagePreset.Preview} />
      {rest && (
        <Box position="absolute" top={0} bottom={0} left={0} right={0} justifyContent="center">
          <Box
            position="absolute"
            top={0}
            bottom={0}
            left={0}
            right={0}
            backgroundColor="black"
            opacity={0.6}
          />
          <Text textAlign="center" fontFamily="bold" customColor="primaryContrast">
            {rest}
          </Text>
        </Box>
      )}
    </PressableHighlight>
  );
}
