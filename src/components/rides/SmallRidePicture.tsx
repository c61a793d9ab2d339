import type { Ride } from '@/api/records/ride';
import PictureNotFoundIcon from '@assets/icons/image-off.svg';
import { ImagePreset } from '../images/ImagePreset';
import { ProgressiveImage } from '../images/ProgressiveImage';
import { Box, type BoxProps } from '../primitives/Box';
import { SvgIcon } from '../primitives/SvgIcon';

interface SmallRidePictureProps extends Omit<BoxProps, 'children'> {
  ride: Pick<Ride, 'photos' | 'ride_objects_attributes'>;
  placeholderDimensions?: number;
}

export function SmallRidePicture({ ride, placeholderDimensions = 40, ...props }: SmallRidePictureProps) {
  const urlKey = ride.photos?.[0]?.url_key ?? ride.ride_objects_attributes?.[0]?.photos?.[0]?.url_key;

  return (
    <Box overflow="hidden" {...props}>
      {urlKey ? (
        <ProgressiveImage urlKey={urlKey} preset={ImagePreset.Preview} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="pictureNotFoundBackground">
          <SvgIcon icon={PictureNotFoundIcon} width={placeholderDimensions} height={placeholderDimensions} />
        </Box>
      )}
    </Box>
  );
}
