import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { useSetCustomerRole } from '@/components/actions/useSetCustomerRole';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTranslation } from '@/i18n/useTranslation';
import { useShouldAcceptTermsOfService, useShouldSelectCustomerRole } from '@/session/useCurrentUser';
import { getInitialConnectedBottomTabRouteName } from '@/session/userRelation';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { RootRoutes } from '../../routes';
import { useHasTransitionEnded } from '../../transitionEnd';
import type { PromptModalProps, PromptProps } from './types';

/** Asks customers whether they send or carry. Opens after the prompt for new terms of service. */
export function SelectCustomerRole(props: PromptProps) {
  const modal = useRef<BottomModalHandle>(null);
  const hasTransitionEnded = useHasTransitionEnded();
  const areTermsPending = useShouldAcceptTermsOfService();
  const shouldSelectRole = useShouldSelectCustomerRole();

  useEffect(() => {
    if (hasTransitionEnded && !areTermsPending && shouldSelectRole) modal.current?.present();
  }, [hasTransitionEnded, areTermsPending, shouldSelectRole]);

  return <SelectCustomerRoleModal ref={modal} {...props} />;
}

function SelectCustomerRoleModal(props: PromptModalProps) {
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

/** One button for each role. The choice leads to the first tab of that role. */
function CustomerRoleButtons({ navigation }: { navigation: NavigationProp<RootRoutes> }) {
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
