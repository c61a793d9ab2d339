import { createAuthenticationEndpoints } from './endpoints/authentication';
import { createCheckersEndpoints } from './endpoints/checkers';
import { createMobileVersionsEndpoints } from './endpoints/mobileVersions';
import { createNotificationsEndpoints } from './endpoints/notifications';
import { createProfileEndpoints } from './endpoints/profile';
import { createHeaderStore } from './transport/createHeaderStore';
import { addMonitor, addRequestTransform } from './transport/fetchHooks';
import type { ClientContext } from './transport/types';

export function createApiClient(config: Omit<ClientContext, 'getHeaders'>) {
  const headerStore = createHeaderStore(config.baseOptions?.headers);
  const context: ClientContext = { ...config, getHeaders: headerStore.getHeaders };

  return {
    endpoints: {
      authentication: createAuthenticationEndpoints(context),
      checkers: createCheckersEndpoints(context),
      mobileVersions: createMobileVersionsEndpoints(context),
      notifications: createNotificationsEndpoints(context),
      profile: createProfileEndpoints(context),
    },
    instance: { ...headerStore, addMonitor, addRequestTransform },
  };
}
