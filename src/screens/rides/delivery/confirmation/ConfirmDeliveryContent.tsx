import { Text } from '@/components/primitives/Text';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalIcon } from '@/components/sheets/ModalIcon';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import DeliverIcon from '@assets/icons/deliver.svg';
import { ConfirmDeliveryForm } from './ConfirmDeliveryForm';
import { useConfirmedDelivery } from './ConfirmPickUpDeliveryModalContext';

const ICON_SIZE = 30;

/** Confirms the delivery. Carriers type the code that they get from the recipient; owners see the code. */
export function ConfirmDeliveryContent() {
  const { isOwner } = useConfirmedDelivery();
  const { t } = useTranslation('commons', { keyPrefix: 'confirmPickUpDeliveryModal.delivery' });

  return (
    <>
      <ModalIcon icon={DeliverIcon} size={ICON_SIZE} />
      <ModalTitle>{t(isOwner ? 'owner.title' : 'rider.title')}</ModalTitle>
      <Text color="highlighted" textAlign="center" marginBottom="l">
        {isOwner ? (
          t('owner.content')
        ) : (
          <RichText
            t={t}
            i18nKey="rider.content"
            components={{ Highlighted: <Text color="highlighted" fontFamily="bold" /> }}
          />
        )}
      </Text>
      <ConfirmDeliveryForm />
      <DismissBottomModalButton marginTop="s">
        {t(isOwner ? 'owner.actions.cancelButton.label' : 'rider.actions.cancelButton.label')}
      </DismissBottomModalButton>
    </>
  );
}
