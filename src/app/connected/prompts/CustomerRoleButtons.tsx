import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { useSetCustomerRole } from '@/components/actions/useSetCustomerRole';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTranslation } from '@/i18n/useTranslation';
import { getInitialConnectedBottomTabRouteName } from '@/session/userRelation';
import type { NavigationProp } from '@react-navigation/native';
import type { RootRoutes } from '../../routes';

/** One button for each role. The choice leads to the first tab of that role. */
export function CustomerRoleButtons({ navigation }: { navigation: NavigationProp<RootRoutes> }) {
  const { t } = useTranslation('commons', {
    keyPrefix: 'customerSubRole.modalContent.setSubRoleButton.label',
  });
  const { close } = useBottomModal();
  const choice = useSetCustomerRole({
    onDone: async ({ role, customer_role: customerRole }) => {
      await close();
      const screen = getInitialConnectedBottomTabRouteName({ role, customerRole });
      navigation.navigate('ConnectedStack', { screen: 'ConnectedBottomTab', params: { screen } });
    },
  });

  return (
    <>
      <ActionError action={choice} marginTop="m" />
      <ActionButton action={choice} variables="sender" variant="contained" marginTop="l">
        {t('sender')}
      </ActionButton>
      <ActionButton action={choice} variables="rider" variant="contained" marginTop="sToM">
        {t('rider')}
      </ActionButton>
    </>
  );
}
