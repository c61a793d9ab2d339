import type { RideObjectAttributes, RidePhoto } from '@/api/records/rideObject';
import { Chip } from '@/components/chips/Chip';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import SizeIcon from '@assets/icons/dimensions.svg';
import VolumeIcon from '@assets/icons/volume.svg';
import WeightIcon from '@assets/icons/weight.svg';
import { RideAccordion, RideSectionTitle } from '../RideAccordion';
import { useRidePage } from '../RideContext';
import { getVolume } from './getVolume';
import { RidePictures } from './RidePictures';

type LayoutProps = Omit<BoxProps, 'children'>;

export function RideObjects(props: LayoutProps) {
  const { ride } = useRidePage();
  if (!ride.ride_objects_attributes?.length) return null;
  return (
    <Box gap="m" {...props}>
      {ride.ride_objects_attributes.map((object) => (
        <RideObject key={object.id} rideObjectAttributes={object} />
      ))}
    </Box>
  );
}

function RideObject({ rideObjectAttributes }: { rideObjectAttributes: RideObjectAttributes }) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  const { title, qty, photos, exact_weight, weight, format, length, width, height } = rideObjectAttributes;
  // Look the labels up by `t.optional`, because the server may send classes that the app does not know.
  const weightLabel = exact_weight ? `${exact_weight} kg` : weight && t.optional(`weights.${weight}`);
  const formatLabel = format && t.optional(`formats.${format}.label`);
  const volume = getVolume({ length, width, height });

  return (
    <RideAccordion
      header={
        <Box flexDirection="row" alignItems="center" gap="s">
          <RideSectionTitle flexShrink={1}>{title}</RideSectionTitle>
          <Chip>{`x${qty || 1}`}</Chip>
        </Box>
      }
    >
      {photos?.length ? <RidePictures pictures={photos} marginVertical="s" /> : null}
      <Box flexDirection="row" flexWrap="wrap" gap="s" marginBottom="s">
        {weightLabel ? <Chip startIcon={WeightIcon}>{weightLabel}</Chip> : null}
        {formatLabel ? <Chip startIcon={SizeIcon}>{formatLabel}</Chip> : null}
        {!formatLabel && volume !== undefined && (
          <>
            <Chip startIcon={SizeIcon}>{`${length} x ${width} x ${height} cm`}</Chip>
            <Chip startIcon={VolumeIcon}>{t('volumeValue', { volume })}</Chip>
          </>
        )}
      </Box>
    </RideAccordion>
  );
}

export function RidePhotos({ photos, ...props }: { photos: RidePhoto[] | undefined } & LayoutProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.photos' });
  if (!photos?.length) return null;
  return (
    <RideAccordion header={<RideSectionTitle>{t('title')}</RideSectionTitle>} {...props}>
      <RidePictures pictures={photos} marginVertical="s" />
    </RideAccordion>
  );
}
