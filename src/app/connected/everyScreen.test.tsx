import { queryClient } from '@/queries/queryClient';
import { findSilentElements } from '@/testing/findSilentElements';
import { navigation, openApp, preparePhone } from '@/testing/phone';
import { ARMCHAIR, BOOKCASE, COUCH, GUITAR } from '@/testing/seed';
import { act, waitFor } from '@testing-library/react-native';
import type { ConnectedStackRoutes, CurrentUserProfileRoutes, TabRoutes } from '../routes';

type Opened<Routes> = { [Name in keyof Routes]: [person: string, params?: Routes[Name]] };

const onChange = () => {};
const BOOKED = { rideId: 1302, offerId: 3302 };

const SCREENS: Opened<ConnectedStackRoutes> = {
  ConnectedBottomTab: ['sophie'],
  Welcome: ['sophie'],
  PublicUserProfile: ['sophie', { userId: 2 }],
  PublicUserRatings: ['sophie', { userId: 2 }],
  PublicUserRides: ['karim', { userId: 1 }],
  PublicUserRoutes: ['sophie', { userId: 2 }],
  Ride: ['karim', GUITAR],
  BookRideStack: ['manon', BOOKCASE],
  RideNewProposal: ['karim', { ...ARMCHAIR, withPrice: true }],
  RideProposalsAndMatchingRoutes: ['nadia', { ...COUCH, initialTab: 'proposals' }],
  RideTransaction: ['manon', { ...BOOKED, transactionIds: [] }],
  RideBookedWithoutPayment: ['manon', BOOKED],
  Conversation: ['nadia', { ...COUCH, conversationId: 5103 }],
  EditRideStack: ['sophie', ARMCHAIR],
  GeocodingModal: ['karim', { onSelect: onChange, showCurrentLocation: true, showDeliveryPoints: true }],
  RideObjectSuggestionsModal: ['sophie', { value: 'Canapé', onChange }],
  RouteQueriesModal: ['karim', { onChange }],
  RidesSearchFiltersQueriesModal: ['karim', { onChange }],
  RidesSearchMainQueriesModal: ['karim', { onChange }],
  RideItinerary: ['karim', GUITAR],
};

/** On tablets, `CombinedConversations` replaces `ConversationsList`. */
const TABS: Opened<Omit<TabRoutes, 'CombinedConversations'>> = {
  RidesSearch: ['karim', { isListDisplayed: true }],
  UserRelatedRides: ['sophie'],
  RoutesStack: ['karim'],
  ConversationsList: ['nadia'],
  CurrentUserProfileStack: ['karim'],
  Invoices: ['sophie'],
  PublishRegularRideStack: ['sophie'],
};

const ACCOUNT: Opened<CurrentUserProfileRoutes> = {
  CurrentUserProfile: ['sandrine'],
  Transactions: ['karim'],
  Infos: ['karim'],
  RechargeWallet: ['sophie'],
  PersonalInformations: ['karim'],
  EditPassword: ['karim'],
  TechnicalInfos: ['karim'],
  UsefulInfos: ['karim'],
  BankDetails: ['sandrine'],
  DeliveryPoints: ['sophie'],
  DeveloperStack: ['sophie'],
  LegalDocuments: ['sandrine'],
  CompanyInfos: ['sandrine'],
};

const navigate = navigation.navigate as (name: string, params?: object) => void;
const openTab = (screen: string, params?: object) => navigate('ConnectedBottomTab', { screen, params });
const openInAccount = (screen: string, params?: object) =>
  openTab('CurrentUserProfileStack', { screen, params, initial: false });

const toOpenings = (screens: object, open: typeof navigate) =>
  Object.entries(screens).map(([name, [person, params]]) => ({
    person,
    name,
    open: () => open(name, params),
  }));
const OPENINGS = [
  ...toOpenings(SCREENS, navigate),
  ...toOpenings(TABS, openTab),
  ...toOpenings(ACCOUNT, openInAccount),
];
const PEOPLE = [...new Set(OPENINGS.map(({ person }) => person))];

const { signIn } = preparePhone();

test.each(PEOPLE)(
  'phones render the screens of %s without a warning, and can read them out',
  async (person) => {
    const complaints: unknown[] = [];
    const complain = (text: unknown) => {
      // Ignore the warning about callbacks in the parameters of a screen, which some modal screens need.
      if (!String(text).startsWith('Non-serializable values')) complaints.push(text);
    };
    jest.spyOn(console, 'warn').mockImplementation(complain);
    jest.spyOn(console, 'error').mockImplementation(complain);

    await signIn(person);
    openApp();

    for (const { name, open } of OPENINGS.filter((opening) => opening.person === person)) {
      await act(async () => open());
      await waitFor(() => {
        expect([name, ...complaints]).toEqual([name]);
        expect([name, queryClient.isFetching()]).toEqual([name, 0]);
      });
      expect([name, ...findSilentElements()]).toEqual([name]);
    }
  },
);
