import type { InsurancePlan } from '../records/payments';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

export const createInsurancesEndpoints = (context: ClientContext) => ({
  getInsurances: (options?: RequestOptions) =>
    request<{ insurances: InsurancePlan[] }>({ ...context, method: 'GET', url: '/insurances', options }),
});
