import type { MobileVersions } from '../records/mobileVersions';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { RequestOptions } from '../transport/types';

export const createMobileVersionsEndpoints = defineEndpoints(({ get }) => ({
  getMobileVersions: (options?: RequestOptions) => get<MobileVersions>('/mobile_versions', { options }),
}));
