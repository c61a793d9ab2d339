import { createAnalyticsService, type AnalyticsValues } from '@/platform/analytics';
import { ErrorMonitoring } from './errorMonitoring';
import { log } from './log';
import { ENVIRONMENT_VARIABLES } from './settings';
import { storage } from './storage';

export const AnalyticsEventType = {
  ScreenView: 'screen_view',
  Login: 'login',
  Logout: 'logout',
  SignUpSuccess: 'sign_up_success',
  SearchStart: 'search_start',
  SearchNew: 'search_new',
  SearchFiltersShow: 'search_filters_show',
  RideClick: 'ride_click',
  RideCreationStart: 'ride_creation_start',
  RideCreationEnvironment: 'ride_creation_environment',
  RideCreationObject: 'ride_creation_object',
  RideCreationRoute: 'ride_creation_route',
  RideCreationSuccess: 'ride_creation_success',
  RideSharingClick: 'ride_sharing_click',
  RideSeeMapClick: 'ride_see_map_click',
  RouteCreationStart: 'route_creation_start',
  RouteCreationSuccess: 'route_creation_success',
  OfferNew: 'offer_new',
  TransactionCreation: 'transaction_creation_click',
  PaymentSuccess: 'payment_success',
} as const;
export type AnalyticsEventType = (typeof AnalyticsEventType)[keyof typeof AnalyticsEventType];

export const AnalyticsRideType = {
  PrepaidRide: 'prepaid-ride',
  ApiRide: 'api-ride',
  StandardRide: 'standard-ride',
} as const;
export type AnalyticsRideType = (typeof AnalyticsRideType)[keyof typeof AnalyticsRideType];

const service = createAnalyticsService({
  key: ENVIRONMENT_VARIABLES.analyticsKey,
  storage,
  onFailure: noteFailure,
});

function noteFailure(error: unknown): void {
  log('analytics', 'The report could not be sent.', error);
  ErrorMonitoring.exception(error);
}

async function report(send: () => void): Promise<void> {
  try {
    send();
  } catch (error) {
    noteFailure(error);
  }
}

/** Product analytics. These functions never reject: failures go to the log and the error monitoring. */
export const Analytics = {
  logEvent(event: AnalyticsEventType, parameters?: AnalyticsValues): Promise<void> {
    log('analytics', `Analytics event: ${event}`, ...(parameters ? [parameters] : []));
    return report(() => service.logEvent(event, parameters));
  },

  setUserId(userId: number | undefined): Promise<void> {
    log('analytics', 'Analytics userId:', userId);
    return report(() => service.setUserId(userId === undefined ? undefined : String(userId)));
  },

  setUserProperties(properties: AnalyticsValues): Promise<void> {
    log('analytics', 'Analytics user properties:', properties);
    return report(() => service.setUserProperties(properties));
  },
};
