import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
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
      <Text variant="heading2" color="highlighted" textAlign="center" role="heading">
        {t('title')}
      </Text>
      <Text color="highlighted" textAlign="center" marginTop="l">
        {t('content')}
      </Text>
      <CustomerRoleButtons navigation={navigation} />
    </BottomModal>
  );
}
