import type { HistoricEventName } from '@/api/enumerations/rides';
import type { TrackingEvent } from '@/api/records/rideTracking';
import { Loading } from '@/components/buttons/Loading';
import { FailedRead } from '@/components/page/FailedRead';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useSellerTracking } from '@/queries/useSellerTracking';
import { parseISO } from 'date-fns/parseISO';
import { useRidePage } from '../RideContext';

type LayoutProps = Omit<BoxProps, 'children'>;

/** The events of a prepaid parcel since its ride was created. */
export function RideHistory(props: LayoutProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.tracking.history' });
  const { ride } = useRidePage();
  const { data, isLoading, isLoadingError, refetch } = useSellerTracking({
    sellerTrackingNumber: ride.seller_tracking,
  });
  if (isLoading) return <Loading />;
  if (isLoadingError) return <FailedRead refetch={refetch} {...props} />;

  const applicationName = ride.api_application?.name;
  return (
    <Box gap="m" {...props}>
      <Text color="highlighted">{t('title')}</Text>
      <Entry date={ride.created_at}>
        {applicationName
          ? t('item.createdRideWithApplicationName', { applicationName })
          : t('item.createdRide')}
      </Entry>
      {data?.historic?.map((item, index) => (
        <HistoryItem key={index} item={item} />
      ))}
    </Box>
  );
}

/** The texts of each event. Events that the app does not know are not shown. */
const EVENT_TEXTS = {
  published: ['searchingForRider', 'gotAvailabilities'],
  republished: ['cancelledWithRider', 'searchingForRider'],
  in_progress: ['attributingRider'],
  completed: ['deliveryDone'],
  removed: ['cancelledDelivery'],
  picked_up: ['pickedUp'],
} as const satisfies Record<HistoricEventName, readonly string[]>;

function HistoryItem({ item }: { item: TrackingEvent }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.tracking.history.item' });
  const texts = Object.hasOwn(EVENT_TEXTS, item.event_name) ? EVENT_TEXTS[item.event_name] : [];
  return texts.map((text) => (
    <Entry key={text} date={item.event_date}>
      {t(text)}
    </Entry>
  ));
}

function Entry({ date, children }: { date: string; children: string }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.tracking.history.item' });
  return (
    <Box>
      <Text variant="bodySmall">{t('date', { date: parseISO(date) })}</Text>
      <Text color="highlighted" marginLeft="m">
        {children}
      </Text>
    </Box>
  );
}
