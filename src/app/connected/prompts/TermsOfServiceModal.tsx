import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { useTranslation } from '@/i18n/useTranslation';
import { AnchorToTOS } from '@/screens/authentication/AnchorToTOS';
import { AcceptTermsOfServiceButton } from './AcceptTermsOfServiceButton';
import type { PromptModalProps } from './types';

export function TermsOfServiceModal(props: PromptModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'newTermsOfService' });

  return (
    <BottomModal name="terms-of-service" blocked {...props}>
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center">{t('content')}</Text>
      <Text textAlign="center" marginTop="m">
        <AnchorToTOS>{t('termsOfServiceButtonLabel')}</AnchorToTOS>
      </Text>
      <AcceptTermsOfServiceButton>{t('confirmLabel')}</AcceptTermsOfServiceButton>
    </BottomModal>
  );
}
