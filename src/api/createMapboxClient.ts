import { createGeocodingEndpoints } from './endpoints/geocoding';
import { createHeaderStore } from './transport/createHeaderStore';
import { addMonitor, addRequestTransform } from './transport/fetchHooks';
import type { ClientConfig } from './transport/types';

export function createMapboxClient({ token, ...config }: ClientConfig & { token: string }) {
  const headerStore = createHeaderStore(config.baseOptions?.headers);

  return {
    endpoints: {
      geocoding: createGeocodingEndpoints({ ...config, getHeaders: headerStore.getHeaders }, token),
    },
    instance: { ...headerStore, addMonitor, addRequestTransform },
  };
}
