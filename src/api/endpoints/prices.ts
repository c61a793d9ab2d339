import type { ConvertedPriceSide } from '../enumerations/payments';
import type { ConvertedPrice } from '../records/payments';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { RequestOptions } from '../transport/types';

export const createPricesEndpoints = defineEndpoints(({ get }) => ({
  getConvertedPrice: (
    { from, price }: { from: ConvertedPriceSide; price: number },
    options?: RequestOptions,
  ) => get<ConvertedPrice>('/prices/convert', { payload: { [from]: price }, options }),
}));
