import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { findCountry } from '@/forms/countriesData';
import { flattenInfiniteData } from '@/queries/paged/pages';
import type { useInfiniteDeliveryPoints } from '@/queries/paged/useInfiniteDeliveryPoints';

/** A place that a user can choose: a search result or a saved address. */
export type Place = GeocodedFeature | DeliveryPoint;

/** A place that a field can show. Forms may have only the name of a place. */
export type NamedPlace = Partial<GeocodedFeature> | DeliveryPoint;

export function getIsDeliveryPoint(place: NamedPlace): place is DeliveryPoint {
  return 'geo_point' in place;
}

export function flattenInfiniteDeliveryPoints(data: ReturnType<typeof useInfiniteDeliveryPoints>['data']) {
  return flattenInfiniteData(data, 'delivery_points');
}

/** Returns the full address on one line, for fields. */
export function getPlaceNameFromDeliveryPoint({ geo_point: point }: DeliveryPoint): string {
  return joinPresent(
    [
      joinPresent([point.street_number, point.street_name], ' '),
      point.postal_code,
      point.city,
      point.department,
      point.region,
      getCountryName(point) ?? point.country_name,
    ],
    ', ',
  );
}

/** Returns the address to show below the name of a saved address. */
export function getAddressLine({ geo_point: point }: DeliveryPoint): string {
  const town = point.postal_code && point.city ? `${point.postal_code} ${point.city}` : null;
  return joinPresent([point.street_number, point.street_name, town, getCountryName(point)], ', ');
}

function getCountryName({ country_alpha2 }: DeliveryPoint['geo_point']): string | undefined {
  return country_alpha2 ? findCountry(country_alpha2)?.name : undefined;
}

function joinPresent(parts: (string | null | undefined)[], separator: string): string {
  return parts.filter(Boolean).join(separator);
}
