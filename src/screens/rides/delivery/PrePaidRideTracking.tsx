import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Link } from '@/components/page/Link';
import { openUrl } from '@/components/page/openUrl';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ROOT_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { RideAccordion, RideSectionTitle } from '../RideAccordion';
import { useRidePage } from '../RideContext';
import { RideHistory } from './RideHistory';

/** The tracking links for the sender and the recipient of a prepaid ride, and the history of its parcel. */
export function PrePaidRideTracking(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.tracking' });
  const { ride } = useRidePage();
  return (
    <RideAccordion header={<RideSectionTitle>{t('title')}</RideSectionTitle>} {...props}>
      <Box gap="m" paddingVertical="s">
        <TrackingNumber label={t('sellerTrackingNumber')} side="seller" number={ride.seller_tracking} />
        <TrackingNumber label={t('buyerTrackingNumber')} side="buyer" number={ride.buyer_tracking} />
        <RideHistory />
      </Box>
    </RideAccordion>
  );
}

const TOUCH_MARGIN = 12;

interface TrackingNumberProps {
  label: string;
  side: 'seller' | 'buyer';
  number: string | null | undefined;
}

function TrackingNumber({ label, side, number }: TrackingNumberProps) {
  return (
    <Box gap="xs">
      <Text>{label}</Text>
      {number ? (
        <PressableHighlight
          role="link"
          alignSelf="flex-start"
          hitSlop={TOUCH_MARGIN}
          onPress={() => openUrl(`${ROOT_URL}/tracking/${side}/${encodeURIComponent(number)}`)}
        >
          <Link color="highlighted">{number}</Link>
        </PressableHighlight>
      ) : null}
    </Box>
  );
}
