import { ActionButton } from '@/components/actions/ActionButton';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import DeliverIcon from '@assets/icons/deliver.svg';
import PickUpIcon from '@assets/icons/pick-up.svg';
import { type Ref, useRef, useState } from 'react';
import { confirmPickUpMutation, isAwaitingPickUp } from './confirmation/confirmations';
import { ConfirmDeliveryContent } from './confirmation/ConfirmDeliveryContent';
import {
  type ConfirmedDelivery,
  ConfirmPickUpDeliveryModalContext,
  useConfirmedDelivery,
  useFinishConfirmation,
} from './confirmation/ConfirmPickUpDeliveryModalContext';

const PICK_UP_ICON_SIZE = 20;
const DELIVERY_ICON_SIZE = 22;

interface ConfirmPickUpDeliveryButtonProps extends Omit<ButtonProps, 'onPress'>, ConfirmedDelivery {
  displayIcon?: boolean;
}

/** Opens the sheet that confirms the pick-up, and later the one that confirms the delivery. */
export function ConfirmPickUpDeliveryButton({
  isOwner,
  ride,
  offer,
  displayIcon = false,
  children,
  ...props
}: ConfirmPickUpDeliveryButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'confirmPickUpDeliveryButton' });
  const modal = useRef<BottomModalHandle>(null);
  if (!offer.delivery) return null;

  const isPickUp = isAwaitingPickUp(offer.delivery.state);
  const iconSize = isPickUp ? PICK_UP_ICON_SIZE : DELIVERY_ICON_SIZE;
  const label = isPickUp ? t('pickUp') : t(isOwner ? 'delivery.owner' : 'delivery.rider');
  return (
    <>
      <Button
        variant="contained"
        startIcon={displayIcon ? (isPickUp ? PickUpIcon : DeliverIcon) : undefined}
        startIconWidth={iconSize}
        startIconHeight={iconSize}
        {...props}
        onPress={() => modal.current?.present()}
      >
        {children || label}
      </Button>
      <ConfirmPickUpDeliveryModal ref={modal} isOwner={isOwner} ride={ride} offer={offer} />
    </>
  );
}

function ConfirmPickUpDeliveryModal({
  ref,
  ...delivery
}: ConfirmedDelivery & { ref: Ref<BottomModalHandle> }) {
  return (
    <BottomModal ref={ref} name={`confirm-pickup-delivery-${delivery.ride.id}-${delivery.offer.id}`}>
      <ConfirmPickUpDeliveryModalContext value={delivery}>
        <ConfirmContent />
      </ConfirmPickUpDeliveryModalContext>
    </BottomModal>
  );
}

function ConfirmContent() {
  const { offer } = useConfirmedDelivery();
  // Keep the content until the sheet closes: a second press must not hit the button that confirms the delivery and
  // pays.
  const [isPickUp] = useState(() => isAwaitingPickUp(offer.delivery?.state));
  return isPickUp ? <ConfirmPickUpContent /> : <ConfirmDeliveryContent />;
}

/** Either party confirms that the carrier has picked up the parcel. */
function ConfirmPickUpContent() {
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
