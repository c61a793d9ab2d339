import { useGoToTab } from '@/components/navigation/useGoToTab';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import type { Ref } from 'react';
import { getShouldRequestCompanyInfos, getShouldRequestIdentityDocuments } from './newProposalGate';

/** Asks professional carriers for missing documents or company details. Renders nothing for other users. */
export function RequestIdentityDocumentsModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('commons', { keyPrefix: 'requestIdentityDocuments' });
  const { t: tCommons } = useTranslation();
  const goToTab = useGoToTab();
  const { currentUser } = useCurrentUser();
  const needsCompanyInfos = getShouldRequestCompanyInfos(currentUser);
  if (!needsCompanyInfos && !getShouldRequestIdentityDocuments(currentUser)) return null;

  const goToInfos = () =>
    goToTab({ screen: 'CurrentUserProfileStack', params: { screen: 'Infos', initial: false } });

  return (
    <BottomModal ref={ref} name="request-identity-documents">
      <ModalTitle>{t('title')}</ModalTitle>
      <Box gap="m">
        <Text textAlign="center">{t('subtitle')}</Text>
        {needsCompanyInfos ? (
          <>
            <Text textAlign="center">{t('contentRequestCompanyInfos')}</Text>
            <DismissBottomModalButton variant="contained" onPress={goToInfos}>
              {t('requestCompanyInfosButtonLabel')}
            </DismissBottomModalButton>
            <Text textAlign="center">{t('contentRequestCompanyInfos2')}</Text>
          </>
        ) : (
          <Text textAlign="center">{t('contentRequestDocuments')}</Text>
        )}
        <Text variant="bodySmall" textAlign="center">
          {t('tips')}
        </Text>
        <DismissBottomModalButton variant="contained" disabled={needsCompanyInfos} onPress={goToInfos}>
          {t('requestDocumentsButtonLabel')}
        </DismissBottomModalButton>
        <DismissBottomModalButton>{tCommons('cancel')}</DismissBottomModalButton>
      </Box>
    </BottomModal>
  );
}
