import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { ActionButton } from '@/components/actions/ActionButton';
import { makeSure } from '@/api/makeSure';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRideOffer } from '@/queries/useRideOffer';
import { type Ref, useRef } from 'react';

interface OfferIds {
  rideId: number;
  offerId: number;
}

/** Lets carriers withdraw an offer before it is booked. */
export function CancelOfferButton({
  rideId,
  offerId,
  ...props
}: OfferIds & Omit<ButtonProps, 'onPress' | 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.default.cancelOffer' });
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <CancelOfferModal ref={modal} rideId={rideId} offerId={offerId} />
    </>
  );
}

function CancelOfferModal({ ref, ...ids }: OfferIds & { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.default.cancelOffer.modalContents' });
  return (
    <SimpleBottomModal
      ref={ref}
      name="cancel-offer"
      title={t('title')}
      content={t('content')}
      actions={
        <>
          <ConfirmOfferCancellation {...ids} />
          <DismissBottomModalButton marginTop="s">
            {t('actions.dismiss.buttonLabel')}
          </DismissBottomModalButton>
        </>
      }
    />
  );
}

function ConfirmOfferCancellation(ids: OfferIds) {
  const { t } = useTranslation();
  const { t: tConfirm } = useTranslation('rides', {
    keyPrefix: 'ride.actions.default.cancelOffer.modalContents.actions.confirm',
  });
  const { showToast } = useToast();
  const cancel = useServerAction({
    action: () => rejectOffer({ ...ids, t }),
    onDone: ({ closeSheets }) => {
      QUERIES_INVALIDATORS.offers.invalidateOffer(ids);
      showToast({ type: 'success', title: tConfirm('successToast') });
      closeSheets();
    },
    onFailed: ({ error, closeSheets }) => {
      ErrorMonitoring.exception(error);
      showToast({ type: 'error', title: t('anErrorOccurred') });
      closeSheets();
    },
  });
  return (
    <ActionButton action={cancel} variant="outlined" color="error">
      {tConfirm('buttonLabel')}
    </ActionButton>
  );
}

async function rejectOffer({ t, ...ids }: OfferIds & WithTranslation): Promise<void> {
  log('rejectOffer', 'Rejecting offer...');
  await makeSure({
    send: async () => unwrap(await apiClient.endpoints.rides.rejectRideOffer(ids), t),
    isDone: async () => (await queryRideOffer({ ...ids, t })).state === 'cancelled',
  });
}
