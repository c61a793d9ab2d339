import type { CancellationReason } from '@/api/records/offerCancellation';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCancellationReasons } from '@/queries/useCancellationReasons';
import { type Ref, useRef } from 'react';
import { getCancellationSheet } from './cancellationRules';
import { type Booking, ConfirmCancellationModal, RepublishOrRefundRideModal } from './confirmationModals';

/** Lets either party cancel a booked delivery. Hidden if the server offers no reason for a cancellation. */
export function CancelDeliveryButton({
  rideId,
  offerId,
  isRideOwner,
  ...props
}: Booking & Omit<ButtonProps, 'onPress' | 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery' });
  const { data: cancellationReasons } = useCancellationReasons({ rideId, offerId });
  const modal = useRef<BottomModalHandle>(null);
  if (!cancellationReasons?.length) return null;
  return (
    <>
      <Button variant="outlined" color="error" {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <CancelDeliveryModal
        ref={modal}
        cancellationReasons={cancellationReasons}
        booking={{ rideId, offerId, isRideOwner }}
      />
    </>
  );
}

interface CancelDeliveryModalProps {
  ref: Ref<BottomModalHandle>;
  cancellationReasons: CancellationReason[];
  booking: Booking;
}

function CancelDeliveryModal({ ref, cancellationReasons, booking }: CancelDeliveryModalProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery.reasonsModal' });
  return (
    <BottomModal ref={ref} name="cancellation-reasons">
      <ModalTitle>{t('title')}</ModalTitle>
      <Box gap="s">
        {cancellationReasons.map((reason) => (
          <CancellationReasonButton key={reason.id} reason={reason} booking={booking} />
        ))}
      </Box>
    </BottomModal>
  );
}

/** Opens the sheet of a reason, which explains what happens to the ride and the money. */
function CancellationReasonButton({ reason, booking }: { reason: CancellationReason; booking: Booking }) {
  const modal = useRef<BottomModalHandle>(null);
  const sheet = getCancellationSheet({ reason, isRideOwner: booking.isRideOwner });
  return (
    <>
      <Button onPress={() => modal.current?.present()}>{reason.humanize_cancel_reason}</Button>
      {sheet === 'republish-or-refund' ? (
        <RepublishOrRefundRideModal ref={modal} reason={reason} booking={booking} />
      ) : (
        <ConfirmCancellationModal ref={modal} sheet={sheet} reason={reason} booking={booking} />
      )}
    </>
  );
}
