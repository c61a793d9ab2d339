import { apiClient } from '@/api/apiClient';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRide } from '@/queries/useRide';
import { type Ref, useRef } from 'react';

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
    onDone: async ({ closeSheets }) => {
      await QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id });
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

/** Marks the ride as removed in the cached lists at once, and restores it if the request fails. */
async function deleteRide(ride: Ride, t: Translate): Promise<void> {
  const rideId = ride.id;
  const showAs = (changedRide: Ride, answer?: Promise<unknown>) =>
    QUERIES_MANIPULATORS.rides.handleRideChange({ rideId, ride: changedRide, kind: 'replace', answer });

  const answer = makeSure({
    send: async () => unwrap(await apiClient.endpoints.rides.deleteRide({ rideId }), t),
    isDone: async () => (await queryRide({ rideId, t })).state === 'removed',
  });
  try {
    await showAs({ ...ride, state: 'removed' }, answer);
    await answer;
  } catch (error) {
    await showAs(ride);
    throw error;
  }
}
