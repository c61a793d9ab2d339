import type { MobileVersions } from '../records/mobileVersions';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

export const createMobileVersionsEndpoints = (context: ClientContext) => ({
  getMobileVersions: (options?: RequestOptions) =>
    request<MobileVersions>({ ...context, method: 'GET', url: '/mobile_versions', options }),
});
