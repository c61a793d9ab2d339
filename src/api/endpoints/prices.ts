import type { ConvertedPriceSide } from '../enumerations/payments';
import type { ConvertedPrice } from '../records/payments';
import { request } from '../transport/request';
import type { ClientContext, RequestOptions } from '../transport/types';

export const createPricesEndpoints = (context: ClientContext) => ({
  getConvertedPrice: (
    { from, price }: { from: ConvertedPriceSide; price: number },
    options?: RequestOptions,
  ) =>
    request<ConvertedPrice>({
      ...context,
      method: 'GET',
      url: '/prices/convert',
      payload: { [from]: price },
      options,
    }),
});
