import { Card } from '@/components/cards/Card';
import { Chip } from '@/components/chips/Chip';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { readDay } from '@/core/days';
import { useTranslation } from '@/i18n/useTranslation';
import CalendarIcon from '@assets/icons/calendar.svg';
import { RideAccordion, RideSectionTitle } from '../RideAccordion';
import { useRidePage } from '../RideContext';
import { PickupDeliveryInfosSection, TITLE_HEIGHT } from './PickupDeliveryInfosSection';
import type { PickupDeliveryInfosData } from './types';

const SIDE_LIAISON_CIRCLE_DIMENSIONS = 12;
const SIDE_LIAISON_LINE_WIDTH = 4;

interface PickupDeliveryInfosProps extends Omit<BoxProps, 'children'> {
  data: PickupDeliveryInfosData;
  extraInformation?: string | null;
  /** Shows the pick-up window. Needs the context of the ride's page. */
  displayRideDeliveryRange?: boolean;
}

/** Addresses, slots and contacts of the pick-up and the delivery. */
export function PickupDeliveryInfos({
  data,
  extraInformation,
  displayRideDeliveryRange = false,
  ...props
}: PickupDeliveryInfosProps) {
  const { t } = useTranslation('rides');
  return (
    <RideAccordion
      header={<RideSectionTitle>{t('commons.deliveryInfos.title')}</RideSectionTitle>}
      {...props}
    >
      {displayRideDeliveryRange && <RideDeliveryRange />}
      <Box flexDirection="row" marginTop="s">
        <SideLiaison hasLine />
        <PickupDeliveryInfosSection kind="pickup" flex={1} paddingBottom="lToXl" {...data.pickup} />
      </Box>
      <Box flexDirection="row" marginBottom="s">
        <SideLiaison />
        <PickupDeliveryInfosSection kind="delivery" flex={1} {...data.delivery} />
      </Box>
      {extraInformation ? <Card marginVertical="s">{extraInformation}</Card> : null}
    </RideAccordion>
  );
}

/** The dot beside an address, with a line down to the next dot. */
function SideLiaison({ hasLine = false }: { hasLine?: boolean }) {
  return (
    <Box aria-hidden position="relative" width={SIDE_LIAISON_CIRCLE_DIMENSIONS} marginRight="sToM">
      <Box height={TITLE_HEIGHT} justifyContent="center">
        <Box height={SIDE_LIAISON_CIRCLE_DIMENSIONS} borderRadius="l" backgroundColor="primary" />
      </Box>
      {hasLine && (
        <Box
          position="absolute"
          top={TITLE_HEIGHT / 2}
          bottom={-TITLE_HEIGHT / 2}
          left={(SIDE_LIAISON_CIRCLE_DIMENSIONS - SIDE_LIAISON_LINE_WIDTH) / 2}
          width={SIDE_LIAISON_LINE_WIDTH}
          backgroundColor="primary"
        />
      )}
    </Box>
  );
}

function RideDeliveryRange() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.deliveryRange' });
  const { ride } = useRidePage();
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s" marginTop="s">
      <Text color="highlighted">{t('title')}</Text>
      <Chip startIcon={CalendarIcon}>
        {t('range', { from: readDay(ride.from_pickup_date), to: readDay(ride.to_pickup_date) })}
      </Chip>
    </Box>
  );
}
