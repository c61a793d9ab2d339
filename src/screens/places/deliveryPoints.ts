import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { findCountry } from '@/forms/countriesData';
import { flattenInfiniteData } from '@/queries/paged/pages';
import type { useInfiniteDeliveryPoints } from '@/queries/paged/useInfiniteDeliveryPoints';

/** What a user can choose: a place of the map, or one of their saved addresses. */
export type Place = GeocodedFeature | DeliveryPoint;

/** What a field can show; a form may know no more of a place than its name. */
export type NamedPlace = Partial<GeocodedFeature> | DeliveryPoint;

export function getIsDeliveryPoint(place: NamedPlace): place is DeliveryPoint {
  return 'geo_point' in place;
}

export function flattenInfiniteDeliveryPoints(data: ReturnType<typeof useInfiniteDeliveryPoints>['data']) {
  return flattenInfiniteData(data, 'delivery_points');
}

/** The whole address on one line, as fields show it. */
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

/** The address as it stands under the name of a saved address. */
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
