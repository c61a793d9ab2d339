import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalIcon } from '@/components/sheets/ModalIcon';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import MessageIcon from '@assets/icons/message-text.svg';
import { type Ref, useRef } from 'react';
import { useRidePage } from '../RideContext';
import { getInformOfArrivalModalContentTranslationKey, getPhoneNumber } from './arrival/arrivalNotice';
import { InformOfArrivalForm } from './arrival/InformOfArrivalForm';

/** The carrier warns whoever waits at the next stop. */
export function InformOfArrivalButton(props: Omit<ButtonProps, 'onPress' | 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival' });
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" color="secondary" {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <InformOfArrivalModal ref={modal} />
    </>
  );
}

function InformOfArrivalModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival.modalContents' });
  const { ride, deliveryInfos } = useRidePage();
  const contentKey = getInformOfArrivalModalContentTranslationKey(ride.delivery_state);

  return (
    <BottomModal ref={ref} name={`inform-of-arrival-${ride.id}`} scrollable snapPoints={['85%']}>
      <ModalIcon icon={MessageIcon} />
      <ModalTitle>{t('title')}</ModalTitle>
      {contentKey && (
        <Text textAlign="center" marginBottom="l">
          {t(`contents.${contentKey}`)}
        </Text>
      )}
      <InformOfArrivalForm phoneNumber={getPhoneNumber(ride.delivery_state, deliveryInfos)} />
      <DismissBottomModalButton marginTop="s">{t('cancel', { ns: 'commons' })}</DismissBottomModalButton>
    </BottomModal>
  );
}
