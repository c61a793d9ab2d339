import { CUSTOMER_ROLES } from '@/api/enumerations/users';
import { Button } from '@/components/buttons/Button';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTranslation } from '@/i18n/useTranslation';
import { getInitialConnectedBottomTabRouteName } from '@/session/getInitialConnectedBottomTabRouteName';
import { useSetCustomerRole } from '@/session/useSetCustomerRole';
import type { NavigationProp } from '@react-navigation/native';
import type { RootRoutes } from '../../routes';
import { PromptError } from './PromptError';

/** One button for each role. The choice leads to the first tab of that role. */
export function CustomerRoleButtons({ navigation }: { navigation: NavigationProp<RootRoutes> }) {
  const { t } = useTranslation('commons', {
    keyPrefix: 'customerSubRole.modalContent.setSubRoleButton.label',
  });
  const { dismiss } = useBottomModal();
  const {
    mutate,
    isPending,
    variables: chosenRole,
    error,
  } = useSetCustomerRole({
    onSuccess: ({ role, customer_role: customerRole }) => {
      const screen = getInitialConnectedBottomTabRouteName({ role, customerRole });
      dismiss(() =>
        navigation.navigate('ConnectedStack', { screen: 'ConnectedBottomTab', params: { screen } }),
      );
    },
  });

  return (
    <>
      <PromptError error={error} />
      {CUSTOMER_ROLES.map((customerRole, index) => (
        <Button
          key={customerRole}
          variant="contained"
          alignSelf="center"
          marginTop={index === 0 ? 'l' : 'sToM'}
          loading={isPending && customerRole === chosenRole}
          busy={isPending}
          onPress={() => mutate(customerRole)}
        >
          {t(customerRole)}
        </Button>
      ))}
    </>
  );
}
