import { Anchor } from '@/components/page/Anchor';
import { openUrl } from '@/components/page/openUrl';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalContent } from '@/components/sheets/ModalContent';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode, Ref } from 'react';

/** How to write to the people behind the marketplace. */
export function ContactBottomModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.contact.substeps.phoneNotAvailable.contactModalContents',
  });
  return (
    <BottomModal ref={ref} name="contact">
      <ModalTitle>{t('title')}</ModalTitle>
      <ModalContent paddingVertical="m">
        <Text color="highlighted">
          <RichText t={t} i18nKey="content" components={[<EmailAnchor key="address" />]} />
        </Text>
      </ModalContent>
      <DismissBottomModalButton variant="contained">
        {t('actions.dismissButton.label')}
      </DismissBottomModalButton>
    </BottomModal>
  );
}

/** An address that opens a new message to itself. */
function EmailAnchor({ children }: { children?: ReactNode }) {
  return (
    <Anchor color="highlighted" onPress={() => openUrl(`mailto:${String(children)}`)}>
      {children}
    </Anchor>
  );
}
