import type { InsurancePlan } from '../records/payments';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { RequestOptions } from '../transport/types';

export const createInsurancesEndpoints = defineEndpoints(({ get }) => ({
  getInsurances: (options?: RequestOptions) =>
    get<{ insurances: InsurancePlan[] }>('/insurances', { options }),
}));
