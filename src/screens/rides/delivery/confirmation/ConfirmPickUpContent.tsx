import { ActionButton } from '@/components/actions/ActionButton';
import { useServerAction } from '@/components/actions/useServerAction';
import { Text } from '@/components/primitives/Text';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { useTranslation } from '@/i18n/useTranslation';
import { confirmPickUpMutation } from './confirmations';
import { useConfirmedDelivery, useFinishConfirmation } from './ConfirmPickUpDeliveryModalContext';

/** Either party tells that the carrier has the parcel. */
export function ConfirmPickUpContent() {
  const { isOwner } = useConfirmedDelivery();
  const { t } = useTranslation('commons', {
    keyPrefix: `confirmPickUpDeliveryModal.pickup.${isOwner ? 'owner' : 'rider'}`,
  });

  return (
    <>
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center">{t('content')}</Text>
      <ConfirmPickUpButton>{t('actions.confirmPickUpButton.label')}</ConfirmPickUpButton>
      <DismissBottomModalButton marginTop="s">{t('actions.cancelButton.label')}</DismissBottomModalButton>
    </>
  );
}

function ConfirmPickUpButton({ children }: { children: string }) {
  const { t } = useTranslation();
  const { ride, offer } = useConfirmedDelivery();
  const finish = useFinishConfirmation();
  const confirm = useServerAction({
    action: () => confirmPickUpMutation({ t, rideId: ride.id, offerId: offer.id }),
    onDone: () => finish(t('confirmPickUpDeliveryModal.pickup.toastSuccess')),
  });

  return (
    <ActionButton action={confirm} variant="contained" marginTop="l">
      {children}
    </ActionButton>
  );
}
