import type { CurrentUserProfileRoutes } from '@/app/routes';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { laterScreen } from '@/components/page/laterScreen';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { useCurrentUserRoles } from '@/session/userRelation';
import type { ComponentType } from 'react';

const { Navigator, Screen } = createStackNavigator<CurrentUserProfileRoutes>();

type ScreenName = keyof CurrentUserProfileRoutes;

/** The code of each screen is loaded when the screen first opens. */
const SCREENS: Record<ScreenName, ComponentType> = {
  CurrentUserProfile: laterScreen(
    () => import('./home/CurrentUserProfileScreen'),
    'CurrentUserProfileScreen',
  ),

  Transactions: laterScreen(() => import('../money/transactions/TransactionsScreen'), 'TransactionsScreen'),
  RechargeWallet: laterScreen(() => import('../money/RechargeWalletScreen'), 'RechargeWalletScreen'),
  BankDetails: laterScreen(() => import('../money/bank/BankDetailsScreen'), 'BankDetailsScreen'),

  Infos: laterScreen(() => import('./infos/InfosScreen'), 'InfosScreen'),
  PersonalInformations: laterScreen(
    () => import('./personal/PersonalInformationsScreen'),
    'PersonalInformationsScreen',
  ),
  EditPassword: laterScreen(() => import('./EditPasswordScreen'), 'EditPasswordScreen'),
  DeliveryPoints: laterScreen(() => import('./DeliveryPointsScreen'), 'DeliveryPointsScreen'),

  LegalDocuments: laterScreen(() => import('../company/legal/LegalDocumentsScreen'), 'LegalDocumentsScreen'),
  CompanyInfos: laterScreen(() => import('../company/infos/CompanyInfosScreen'), 'CompanyInfosScreen'),

  UsefulInfos: laterScreen(() => import('./UsefulInfosScreen'), 'UsefulInfosScreen'),
  TechnicalInfos: laterScreen(() => import('./TechnicalInfosScreen'), 'TechnicalInfosScreen'),
  DeveloperStack: laterScreen(() => import('../developer/DeveloperStack'), 'DeveloperStack'),
};

const COMPANY_SCREENS: ScreenName[] = ['LegalDocuments', 'CompanyInfos'];

/** The "Menu" tab. */
export function CurrentUserProfileStack() {
  const { role } = useCurrentUserRoles();
  const isThere = (name: ScreenName) => {
    if (COMPANY_SCREENS.includes(name)) return role === 'company_owner';
    return name !== 'DeveloperStack' || ENVIRONMENT_VARIABLES.env !== 'production';
  };

  return (
    <Navigator initialRouteName="CurrentUserProfile">
      {(Object.keys(SCREENS) as ScreenName[]).filter(isThere).map((name) => (
        <Screen key={name} name={name} component={SCREENS[name]} />
      ))}
    </Navigator>
  );
}
