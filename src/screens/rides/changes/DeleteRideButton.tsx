import type { Ride } from '@/api/records/ride';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { type Ref, useRef } from 'react';
import { deleteRide } from './deleteRide';

interface DeleteRideButtonProps extends Omit<ButtonProps, 'onPress' | 'children'> {
  ride: Ride | undefined;
}

/** Lets owners delete a ride for which no carrier is booked. */
export function DeleteRideButton({ ride, ...props }: DeleteRideButtonProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.owner.deleteRide' });
  const modal = useRef<BottomModalHandle>(null);
  if (!ride) return null;
  return (
    <>
      <Button variant="outlined" color="error" {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <DeleteRideModal ref={modal} ride={ride} />
    </>
  );
}

function DeleteRideModal({ ref, ride }: { ref: Ref<BottomModalHandle>; ride: Ride }) {
  const { t } = useTranslation();
  const { t: tDelete } = useTranslation('rides', {
    keyPrefix: 'ride.actions.owner.deleteRide.modalContents',
  });
  const { showToast } = useToast();
  const remove = useServerAction({
    action: () => deleteRide(ride, t),
    onDone: ({ closeSheets }) => {
      QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id });
      closeSheets();
      showToast({ type: 'success', title: tDelete('actions.confirmDeletion.toastSuccess') });
    },
  });
  return (
    <GenericConfirmModal
      ref={ref}
      name="delete-ride"
      isDestructive
      action={remove}
      title={tDelete('title')}
      content={tDelete(ride.is_automatic ? 'content.prePaid' : 'content.regular')}
      confirmLabel={tDelete('actions.confirmDeletion.label')}
      cancelLabel={tDelete('actions.cancel.label')}
    />
  );
}
