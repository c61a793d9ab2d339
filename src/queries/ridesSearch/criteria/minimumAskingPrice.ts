import type { UserRole } from '@/api/enumerations/users';
import { CENTS_TO_EUROS_RATIO, transformPriceToApiPrice } from '@/api/money';
import type { Route, RoutePayload } from '@/api/records/route';
import type { SearchRidesData } from '@/api/records/rideSearch';
import { z } from 'zod';

export interface MinimumAskingPriceQueries {
  /** In euros. */
  minimumAskingPrice?: number | null;
}

/** In euros. */
const RIDE_QUERIES_MINIMUM_ASKING_PRICE = 60;

export function getMinimumAskingPriceFieldDefaultValues({ role }: { role?: UserRole }) {
  return { minimumAskingPrice: role === 'company_owner' ? RIDE_QUERIES_MINIMUM_ASKING_PRICE : undefined };
}

export const MINIMUM_ASKING_PRICE_SCHEMA = z.object({ minimumAskingPrice: z.number().nullish() });

export function getMinimumPriceData({ minimumAskingPrice }: MinimumAskingPriceQueries = {}): Pick<
  SearchRidesData,
  'min_price'
> {
  return minimumAskingPrice ? { min_price: transformPriceToApiPrice(minimumAskingPrice) } : {};
}

export function getRouteMinimumPriceData({
  minimumAskingPrice,
}: MinimumAskingPriceQueries): Pick<RoutePayload, 'min_price'> {
  return { min_price: transformPriceToApiPrice(minimumAskingPrice ?? 0) };
}

/**
 * Returns the minimum price of a saved route in euros. If the route has none, returns null, like a cleared field:
 * `undefined` would make the form use the default price.
 */
export function getMinimumPriceOfRoute({ min_price: cents }: Route): MinimumAskingPriceQueries {
  return { minimumAskingPrice: cents ? cents / CENTS_TO_EUROS_RATIO : null };
}
