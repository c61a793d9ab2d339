import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { useSetCustomerRole } from '@/components/actions/useSetCustomerRole';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { getCustomerRole } from '@/session/userRelation';
import { type Ref, useState } from 'react';

/** Asks to confirm the switch between sending parcels and carrying them. */
export function SwitchCustomerRoleModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  return (
    <BottomModal ref={ref} name="switch-customer-role">
      <SwitchCustomerRoleContent />
    </BottomModal>
  );
}

function SwitchCustomerRoleContent() {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.settings.switchSubRole' });
  const { t: tCommons } = useTranslation();
  const { currentUser } = useCurrentUser();
  // Keep the role from before the switch, so that the texts do not change while the sheet closes.
  const [customerRole] = useState(getCustomerRole(currentUser));
  const setCustomerRole = useSetCustomerRole();

  return (
    <>
      <ModalTitle>{t(`${customerRole}.title`)}</ModalTitle>
      <Text color="highlighted" alignSelf="center" marginBottom="l">
        {t(`${customerRole}.content`)}
      </Text>
      <ActionError action={setCustomerRole} marginBottom="m" />
      <Box flexDirection="row" gap="s">
        <DismissBottomModalButton flex={1}>{tCommons('cancel')}</DismissBottomModalButton>
        <ActionButton
          flex={1}
          variant="contained"
          action={setCustomerRole}
          variables={customerRole === 'sender' ? 'rider' : 'sender'}
          closesSheet
        >
          {t('confirmButton')}
        </ActionButton>
      </Box>
    </>
  );
}
