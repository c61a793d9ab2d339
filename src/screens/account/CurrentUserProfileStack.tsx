import type { CurrentUserProfileRoutes } from '@/app/routes';
import { EmptyScreen } from '@/components/page/EmptyScreen';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { createStackNavigator } from '@/platform/stack';
import { useCurrentUser } from '@/session/useCurrentUser';
import { DeveloperStack } from '../developer/DeveloperStack';
import { CurrentUserProfileScreen } from './CurrentUserProfileScreen';

const { Navigator, Screen } = createStackNavigator<CurrentUserProfileRoutes>();

/** The "Menu" tab. */
export function CurrentUserProfileStack() {
  const { currentUser } = useCurrentUser();

  return (
    <Navigator initialRouteName="CurrentUserProfile">
      <Screen name="CurrentUserProfile" component={CurrentUserProfileScreen} />
      <Screen name="Transactions" component={EmptyScreen} />
      <Screen name="Infos" component={EmptyScreen} />
      <Screen name="RechargeWallet" component={EmptyScreen} />
      <Screen name="PersonalInformations" component={EmptyScreen} />
      <Screen name="EditPassword" component={EmptyScreen} />
      <Screen name="TechnicalInfos" component={EmptyScreen} />
      <Screen name="UsefulInfos" component={EmptyScreen} />
      <Screen name="BankDetails" component={EmptyScreen} />
      <Screen name="DeliveryPoints" component={EmptyScreen} />
      {ENVIRONMENT_VARIABLES.env !== 'production' && (
        <Screen name="DeveloperStack" component={DeveloperStack} />
      )}
      {currentUser?.role === 'company_owner' && (
        <>
          <Screen name="LegalDocuments" component={EmptyScreen} />
          <Screen name="CompanyInfos" component={EmptyScreen} />
        </>
      )}
    </Navigator>
  );
}
