import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Ride } from '@/api/records/ride';
import { Analytics, type AnalyticsEventType } from '@/core/analytics';
import {
  getCityFromFeature,
  getCountryFromFeature,
  getPostalCodeFromFeature,
  isFeatureFullyGeocoded,
} from '@/queries/places/placeParts';
import type { FiltersQueries } from '@/queries/ridesSearch/criteria/criteria';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';

/** Tells what was searched and found; never fails. */
export function logAnalyticsRidesSearch(
  event: AnalyticsEventType,
  rides: Ride[],
  queries: Partial<MainQueries & FiltersQueries>,
): Promise<void> {
  const { locationType, aroundLocationRadius, onRouteRadius } = queries;
  const from = getPlaceParameters(queries.fromLocation);
  const to = getPlaceParameters(queries.toLocation);

  return Analytics.logEvent(event, {
    fromCity: from?.city,
    fromPostCode: from?.postCode,
    fromCountry: from?.country,
    toCity: to?.city,
    toPostCode: to?.postCode,
    toCountry: to?.country,
    results: rides.length,
    searchRideIds: rides.map(({ id }) => id),
    priceMin: queries.minimumAskingPrice,
    format: queries.format,
    radius: locationType === 'aroundLocation' ? aroundLocationRadius : onRouteRadius,
  });
}

function getPlaceParameters(place: GeocodedFeature | undefined) {
  if (!isFeatureFullyGeocoded(place)) return undefined;
  return {
    city: getCityFromFeature(place),
    postCode: getPostalCodeFromFeature(place),
    country: getCountryFromFeature(place),
  };
}
