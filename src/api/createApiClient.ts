import { createAuthenticationEndpoints } from './endpoints/authentication';
import { createCheckersEndpoints } from './endpoints/checkers';
import { createCheckoutEndpoints } from './endpoints/checkout';
import { createConversationsEndpoints } from './endpoints/conversations';
import { createInsurancesEndpoints } from './endpoints/insurances';
import { createMatchingEndpoints } from './endpoints/matching';
import { createMobileVersionsEndpoints } from './endpoints/mobileVersions';
import { createNotificationsEndpoints } from './endpoints/notifications';
import { createOffersEndpoints } from './endpoints/offers';
import { createPricesEndpoints } from './endpoints/prices';
import { createProfileEndpoints } from './endpoints/profile';
import { createRidesEndpoints } from './endpoints/rides';
import { createRoutesEndpoints } from './endpoints/routes';
import { createTrackingEndpoints } from './endpoints/tracking';
import { createTransactionsEndpoints } from './endpoints/transactions';
import { addMonitor, addRequestTransform } from './transport/fetchHooks';
import { createHeaderStore } from './transport/headers';
import type { ClientConfig, ClientContext } from './transport/types';

export function createApiClient(config: ClientConfig) {
  const headerStore = createHeaderStore(config.baseOptions?.headers);
  const context: ClientContext = { ...config, getHeaders: headerStore.getHeaders };

  return {
    endpoints: {
      authentication: createAuthenticationEndpoints(context),
      checkers: createCheckersEndpoints(context),
      checkout: createCheckoutEndpoints(context),
      conversations: createConversationsEndpoints(context),
      insurances: createInsurancesEndpoints(context),
      matching: createMatchingEndpoints(context),
      mobileVersions: createMobileVersionsEndpoints(context),
      notifications: createNotificationsEndpoints(context),
      offers: createOffersEndpoints(context),
      prices: createPricesEndpoints(context),
      profile: createProfileEndpoints(context),
      rides: createRidesEndpoints(context),
      routes: createRoutesEndpoints(context),
      tracking: createTrackingEndpoints(context),
      transactions: createTransactionsEndpoints(context),
    },
    instance: { ...headerStore, addMonitor, addRequestTransform },
  };
}
