import type { Ride } from '@/api/records/ride';
import { Box } from '@/components/primitives/Box';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useEffect, useRef } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { MapRidesList } from './MapRidesList';

/** A sheet with the rides that share a pin. It is open while one of them is focused. */
export function RidesClusterModal({ rides }: { rides: Ride[] }) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'mapContent.mapView.ridesClusterModal' });
  const { isOpen, blurFocusedRide } = useRidesSearchStore((state) => ({
    isOpen: state.focusedRideInfos?.isInCluster === true,
    blurFocusedRide: state.blurFocusedRide,
  }));
  const sheet = useRef<BottomModalHandle>(null);
  useEffect(() => {
    if (isOpen) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isOpen]);

  return (
    <BottomModal
      ref={sheet}
      name="rides-cluster"
      withPadding={false}
      backdropOpacity={0.15}
      onDismiss={blurFocusedRide}
    >
      <Box alignSelf="center" maxWidth={350}>
        <ModalTitle variant="heading2">{t('title', { count: rides.length })}</ModalTitle>
      </Box>
      <Box paddingBottom="m">
        <MapRidesList isInCluster data={rides} />
      </Box>
    </BottomModal>
  );
}
