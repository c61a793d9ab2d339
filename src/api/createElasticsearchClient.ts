import { createSearchIndexEndpoints } from './endpoints/searchIndex';
import { createHeaderStore } from './transport/createHeaderStore';
import { addMonitor, addRequestTransform } from './transport/fetchHooks';
import type { ClientConfig } from './transport/types';

export function createElasticsearchClient(config: ClientConfig) {
  const headerStore = createHeaderStore(config.baseOptions?.headers);

  return {
    endpoints: { rides: createSearchIndexEndpoints({ ...config, getHeaders: headerStore.getHeaders }) },
    instance: { ...headerStore, addMonitor, addRequestTransform },
  };
}
