import type { GeocodingOptions } from '@/api/endpoints/geocoding';
import type { PaymentMethod } from '@/api/enumerations/payments';
import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { RideObjectSuggestion } from '@/api/records/rideObject';
import type { Route as SavedRoute } from '@/api/records/route';
import type { PublishRideType } from '@/core/store/publishingSlice';
import type { SelectedFilters } from '@/queries/paged/filters';
import type { FiltersQueries, RouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import type { SelectedQuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';
import type { AuthenticationRoutes } from '@/screens/authentication/authenticationRoutes';
import type { NavigationProp, NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** The root stack contains exactly one of these screens at a time. */
export type RootRoutes = {
  ConnectedStack: NavigatorScreenParams<ConnectedStackRoutes> | undefined;
  AuthenticationStack: NavigatorScreenParams<AuthenticationRoutes> | undefined;
};

/** The signed-in screens above the tabs. Every signed-in screen can open them. */
export type ConnectedStackRoutes = {
  ConnectedBottomTab: NavigatorScreenParams<TabRoutes> | undefined;
  Welcome: undefined;
  PublicUserProfile: { userId: number };
  PublicUserRatings: { userId: number };
  PublicUserRides: { userId: number };
  PublicUserRoutes: { userId: number };
  /** `fromPublishRide` is set after publishing: going back then skips the wizard. */
  Ride: { rideId: number; fromPublishRide?: boolean };
  BookRideStack: { rideId: number; offerId: number };
  /**
   * With `withPrice`, the carrier makes an offer with a price, otherwise writes a first message. For prepaid rides, the
   * carrier only chooses slots.
   */
  RideNewProposal: { rideId: number; withPrice?: boolean };
  RideProposalsAndMatchingRoutes: { rideId: number; initialTab: 'proposals' | 'matchingRoutes' };
  RideTransaction: {
    rideId: number;
    offerId: number;
    transactionIds: string[];
    usedPaymentMethod?: PaymentMethod;
  };
  RideBookedWithoutPayment: { rideId: number; offerId: number };
  /** The screen of one conversation, on phones only: tablets show conversations in their tab. */
  Conversation: { rideId: number; conversationId: number; initialMessage?: string };
  EditRideStack: { rideId: number };
} & ModalRoutes;

/** Modal screens that pass the user's choice to a callback and then close. */
export type ModalRoutes = {
  GeocodingModal: {
    onSelect: (place: GeocodedFeature | DeliveryPoint) => void;
    selectedItem?: GeocodedFeature | DeliveryPoint;
    options?: GeocodingOptions;
    showRecentLocations?: boolean;
    showDeliveryPoints?: boolean;
    showCurrentLocation?: boolean;
    requirePreciseAddress?: boolean;
  };
  RideObjectSuggestionsModal: { value: string; onChange: (title: string | RideObjectSuggestion) => void };
  RouteQueriesModal: {
    onChange: (queries: RouteQueries) => void;
    queries?: Partial<RouteQueries>;
    /** The saved route that the form edits. Fields that the user leaves alone follow its changes. */
    route?: SavedRoute;
    isEditing?: boolean;
    /** Validates the form when it opens, so that missing fields are marked. */
    initialTrigger?: boolean;
  };
  RidesSearchFiltersQueriesModal: {
    filtersQueries?: FiltersQueries;
    mainQueries?: MainQueries;
    onChange: (filtersQueries: FiltersQueries) => void;
  };
  RidesSearchMainQueriesModal: {
    mainQueries?: MainQueries;
    filtersQueries?: FiltersQueries;
    onChange: (mainQueries: MainQueries) => void;
  };
  RideItinerary: { rideId: number };
};

/** The tabs of all roles. From outside: `navigate('ConnectedBottomTab', { screen: 'RidesSearch' })`. */
export type TabRoutes = {
  RidesSearch:
    | {
        mainQueries?: MainQueries;
        filtersQueries?: FiltersQueries;
        selectedQuickFilter?: SelectedQuickFilter;
        isListDisplayed?: boolean;
        routeId?: number;
      }
    | undefined;
  UserRelatedRides: { selectedFilters?: SelectedFilters } | undefined;
  RoutesStack: NavigatorScreenParams<RoutesStackRoutes> | undefined;
  ConversationsList: undefined;
  CombinedConversations: { rideId?: number; conversationId?: number; initialMessage?: string } | undefined;
  CurrentUserProfileStack: NavigatorScreenParams<CurrentUserProfileRoutes> | undefined;
  Invoices: CurrentUserProfileRoutes['Transactions'];
  PublishRegularRideStack: { rideType: `${PublishRideType}`; fromScreen: string };
};

export type RoutesStackRoutes = {
  Routes: undefined;
  RouteRidesSearch: { routeId: number };
};

/** The screens of the account. With `initial: false`, the first one is below the opened screen. */
export type CurrentUserProfileRoutes = {
  CurrentUserProfile: undefined;
  Transactions: { hideGoBackTouchable?: boolean } | undefined;
  Infos: undefined;
  RechargeWallet: undefined;
  PersonalInformations: undefined;
  EditPassword: undefined;
  TechnicalInfos: undefined;
  UsefulInfos: undefined;
  BankDetails: undefined;
  DeliveryPoints: undefined;
  DeveloperStack: undefined;
  LegalDocuments: undefined;
  CompanyInfos: undefined;
};

/** `useNavigation<NavigationWithin<RoutesStackRoutes>>()` also knows the screens of the stack around the caller. */
export type NavigationWithin<Routes extends object> = NavigationProp<Routes & ConnectedStackRoutes>;

/** The navigation object for callers that need `replace` or `push`, which `useNavigation()` does not offer. */
export type StackNavigation = NativeStackNavigationProp<ConnectedStackRoutes>;

/** The route object of a screen, for reading its parameters: `useRoute<RouteOf<'Ride'>>().params`. */
export type RouteOf<Name extends keyof (ConnectedStackRoutes & TabRoutes)> = RouteProp<
  ConnectedStackRoutes & TabRoutes,
  Name
>;

declare global {
  // Declares the screens that a plain `useNavigation()` can open.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends ConnectedStackRoutes {}
  }
}
