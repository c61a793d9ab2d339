import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { laterScreen } from '@/components/page/laterScreen';
import { OverlayHosts } from '@/components/sheets/SheetHost';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { useApplicationStore } from '@/core/applicationStore';
import { useServerNews } from '@/queries/realtime/useServerNews';
import type { ComponentType } from 'react';
import type { ConnectedStackRoutes, ModalRoutes } from '../routes';
import { KnownRecord } from './KnownRecord';
import { ModalLayout } from './ModalLayout';
import { getOpeningRules, getScreenId } from './openingRules';
import { Prompts } from './prompts/Prompts';
import { ConnectedBottomTab } from './tabs/ConnectedBottomTab';
import { useSameConversation } from './useSameConversation';

const { Navigator, Screen, Group } = createStackNavigator<ConnectedStackRoutes>();

type ScreenName = keyof ConnectedStackRoutes;

/** One line for each screen, by area. Each screen but the tabs is loaded when it is first opened. */
const SCREENS: Record<Exclude<ScreenName, keyof ModalRoutes>, ComponentType> = {
  ConnectedBottomTab,
  Welcome: laterScreen(() => import('@/screens/welcome/WelcomeScreen'), 'WelcomeScreen'),

  PublicUserProfile: laterScreen(
    () => import('@/screens/profiles/PublicUserProfileScreen'),
    'PublicUserProfileScreen',
  ),
  PublicUserRatings: laterScreen(
    () => import('@/screens/profiles/PublicUserListScreens'),
    'PublicUserRatingsScreen',
  ),
  PublicUserRides: laterScreen(
    () => import('@/screens/profiles/PublicUserListScreens'),
    'PublicUserRidesScreen',
  ),
  PublicUserRoutes: laterScreen(
    () => import('@/screens/profiles/PublicUserListScreens'),
    'PublicUserRoutesScreen',
  ),

  Ride: laterScreen(() => import('@/screens/rides/RideScreen'), 'RideScreen'),
  RideProposalsAndMatchingRoutes: laterScreen(
    () => import('@/screens/rides/proposals/RideProposalsAndMatchingRoutesScreen'),
    'RideProposalsAndMatchingRoutesScreen',
  ),

  Conversation: laterScreen(() => import('@/screens/conversations/ConversationScreen'), 'ConversationScreen'),
  RideNewProposal: laterScreen(
    () => import('@/screens/offers/RideNewProposalScreen'),
    'RideNewProposalScreen',
  ),

  BookRideStack: laterScreen(() => import('@/screens/booking/BookRideStack'), 'BookRideStack'),
  RideTransaction: laterScreen(
    () => import('@/screens/booking/outcome/RideTransactionScreen'),
    'RideTransactionScreen',
  ),
  RideBookedWithoutPayment: laterScreen(
    () => import('@/screens/booking/outcome/RideBookedWithoutPaymentScreen'),
    'RideBookedWithoutPaymentScreen',
  ),

  EditRideStack: laterScreen(() => import('@/screens/publishing/edit/EditRideStack'), 'EditRideStack'),
};

const MODALS: Record<keyof ModalRoutes, ComponentType> = {
  GeocodingModal: laterScreen(
    () => import('@/screens/places/modal/GeocodingModalScreen'),
    'GeocodingModalScreen',
  ),

  RidesSearchMainQueriesModal: laterScreen(
    () => import('@/screens/ridesSearch/queriesModal/mainQueries/MainQueriesModalScreen'),
    'MainQueriesModalScreen',
  ),
  RidesSearchFiltersQueriesModal: laterScreen(
    () => import('@/screens/ridesSearch/queriesModal/filters/FiltersQueriesModalScreen'),
    'FiltersQueriesModalScreen',
  ),

  RouteQueriesModal: laterScreen(
    () => import('@/screens/ridesSearch/queriesModal/RouteQueriesModalScreen'),
    'RouteQueriesModalScreen',
  ),

  RideItinerary: laterScreen(() => import('@/screens/rides/RideItineraryScreen'), 'RideItineraryScreen'),

  RideObjectSuggestionsModal: laterScreen(
    () => import('@/screens/publishing/RideObjectSuggestionsModalScreen'),
    'RideObjectSuggestionsModalScreen',
  ),
};

const OPENING_RULES = getOpeningRules(Object.keys(MODALS) as (keyof ModalRoutes)[]);

/** The signed-in part of the app, with the prompts that open by themselves. */
export function ConnectedStack() {
  useServerNews();
  const isTablet = useIsTablet();
  useSameConversation(isTablet);
  const showWelcomeScreen = useApplicationStore((state) => state.showWelcomeScreen);
  // Leave out the conversation screen on tablets, which show conversations in their tab.
  const screens = getEntries(SCREENS).filter(([name]) => !(isTablet && name === 'Conversation'));

  return (
    <OverlayHosts>
      <Prompts />
      <Navigator
        initialRouteName={showWelcomeScreen ? 'Welcome' : 'ConnectedBottomTab'}
        openingRules={OPENING_RULES}
        screenLayout={(screen) => {
          const Layout = screen.route.name in MODALS ? ModalLayout : KnownRecord;
          return <Layout {...screen} />;
        }}
      >
        {screens.map(([name, component]) => (
          <Screen key={name} name={name} component={component} getId={getScreenId(name)} />
        ))}
        <Group screenOptions={{ presentation: 'modal' }}>
          {getEntries(MODALS).map(([name, component]) => (
            <Screen
              key={name}
              name={name}
              component={component}
              // On the map, a swipe moves the map instead of closing the screen.
              options={{ gestureEnabled: name !== 'RideItinerary' }}
            />
          ))}
        </Group>
      </Navigator>
    </OverlayHosts>
  );
}

const getEntries = <Name extends ScreenName>(table: Record<Name, ComponentType>) =>
  Object.entries(table) as [Name, ComponentType][];
