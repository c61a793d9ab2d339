import { useGoToTab } from '@/components/navigation/useGoToTab';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { Ref } from 'react';

/** Confirms that the alert was created, and links to the alerts. */
export function RouteCreatedModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('commons', { keyPrefix: 'createNewRoutePressable.routeCreatedModalContents' });
  const goToTab = useGoToTab();
  return (
    <BottomModal ref={ref} name="save-search">
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center">{t('description')}</Text>
      <Box flexDirection="row" gap="s" marginTop="l">
        <DismissBottomModalButton flex={1}>{t('close')}</DismissBottomModalButton>
        <DismissBottomModalButton
          flex={1}
          variant="contained"
          onPress={() => goToTab({ screen: 'RoutesStack' })}
        >
          {t('goToAlerts')}
        </DismissBottomModalButton>
      </Box>
    </BottomModal>
  );
}
