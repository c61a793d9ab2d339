import type { Ride } from '@/api/records/ride';
import { Analytics, AnalyticsEventType, AnalyticsRideType } from '@/core/analytics';

/** Reports an event to analytics: a press on a ride, or the booking of a carrier at the offered price. */
export function logRideEvent(event: AnalyticsEventType, ride: Ride, offerPrice?: number): void {
  const prices = getPrices(event, ride, offerPrice);
  if (!prices) return;

  void Analytics.logEvent(event, {
    rideId: ride.id,
    rideType: getRideType(ride),
    environment: ride.environment,
    fromCity: ride.from_address_city,
    toCity: ride.to_address_city,
    fromPostCode: ride.from_address_postal_code,
    toPostCode: ride.to_address_postal_code,
    fromCountry: ride.from_address_country,
    toCountry: ride.to_address_country,
    rideVolume: ride.volume,
    ...prices,
  });
}

function getPrices(event: AnalyticsEventType, ride: Ride, offerPrice: number | undefined) {
  if (event === AnalyticsEventType.RideClick) return { ridePriceWithoutFees: ride.rider_price };
  if (event === AnalyticsEventType.TransactionCreation) return { ridePrice: ride.price, offerPrice };
  return undefined;
}

export function getRideType({ api_application, is_automatic }: Ride): AnalyticsRideType {
  if (api_application) return AnalyticsRideType.ApiRide;
  return is_automatic ? AnalyticsRideType.PrepaidRide : AnalyticsRideType.StandardRide;
}
