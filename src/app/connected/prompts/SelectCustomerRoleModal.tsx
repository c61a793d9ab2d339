import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import type { RootRoutes } from '../../routes';
import { CustomerRoleButtons } from './CustomerRoleButtons';
import type { PromptModalProps } from './types';

export function SelectCustomerRoleModal(props: PromptModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'customerSubRole.modalContent' });
  const navigation = useNavigation<NavigationProp<RootRoutes>>();

  return (
    <BottomModal name="customer-sub-role-modal" blocked {...props}>
      <ModalTitle variant="heading2" marginBottom={undefined}>
        {t('title')}
      </ModalTitle>
      <Text color="highlighted" textAlign="center" marginTop="l">
        {t('content')}
      </Text>
      <CustomerRoleButtons navigation={navigation} />
    </BottomModal>
  );
}
