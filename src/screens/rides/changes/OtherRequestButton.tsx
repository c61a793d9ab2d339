import { Button, type ButtonProps } from '@/components/buttons/Button';
import { openUrl } from '@/components/page/openUrl';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { SUPPORT_EMAIL } from '@/i18n/supportEmail';
import { useTranslation } from '@/i18n/useTranslation';
import { useRef } from 'react';

/** Opens a sheet from which the user writes an e-mail to the support team. */
export function OtherRequestButton(props: Omit<ButtonProps, 'onPress' | 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.otherRequest' });
  const { t: tCommons } = useTranslation();
  const modal = useRef<BottomModalHandle>(null);

  const writeEmail = () => {
    // Ignore a failure, as on a device without an app for mails: the text above shows the address too.
    openUrl(`mailto:${SUPPORT_EMAIL}`).catch(() => {});
  };
  return (
    <>
      <Button {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <BottomModal ref={modal} name="other-request">
        <ModalTitle>{t('modal.title')}</ModalTitle>
        <Text>{t('modal.content')}</Text>
        <Button variant="contained" marginTop="l" onPress={writeEmail}>
          {t('modal.sendEmailButton')}
        </Button>
        <DismissBottomModalButton variant="contained" color="secondary" marginTop="s">
          {tCommons('understood')}
        </DismissBottomModalButton>
      </BottomModal>
    </>
  );
}
