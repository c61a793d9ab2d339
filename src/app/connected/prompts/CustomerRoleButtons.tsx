import { useBottomModal } from '@/components/sheets/useBottomModal';
import { getInitialConnectedBottomTabRouteName } from '@/session/getInitialConnectedBottomTabRouteName';
import { useSetCustomerRole } from '@/session/useSetCustomerRole';
import type { NavigationProp } from '@react-navigation/native';
import type { RootRoutes } from '../../routes';
import { PromptError } from './PromptError';
import { SetCustomerRoleButton } from './SetCustomerRoleButton';

/** One button for each role. The choice leads to the first tab of that role. */
export function CustomerRoleButtons({ navigation }: { navigation: NavigationProp<RootRoutes> }) {
  const { dismiss } = useBottomModal();
  const choice = useSetCustomerRole({
    onSuccess: ({ role, customer_role: customerRole }) => {
      const screen = getInitialConnectedBottomTabRouteName({ role, customerRole });
      dismiss(() =>
        navigation.navigate('ConnectedStack', { screen: 'ConnectedBottomTab', params: { screen } }),
      );
    },
  });

  return (
    <>
      <PromptError error={choice.error} />
      <SetCustomerRoleButton customerRole="sender" choice={choice} marginTop="l" />
      <SetCustomerRoleButton customerRole="rider" choice={choice} marginTop="sToM" />
    </>
  );
}
