import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { findCountry, getCountryCodeFromName } from '@/forms/countriesData';
import {
  getCityFromFeature,
  getCountryAlpha2FromFeature,
  getCountryFromFeature,
  getPostalCodeFromFeature,
} from '@/queries/places/placeParts';
import { getPlaceNameFromDeliveryPoint } from './deliveryPoints';

/** The parts of an address, as forms and requests need them. */
export interface FormattedLocation {
  /** House number and street. */
  address?: string | null;
  postalCode?: string | null;
  city?: string | null;
  /** The country's name: in French for a chosen place, as in `countriesData` for a typed address. */
  countryName?: string | null;
  /** The ISO code of the country in lower case. */
  countryAlpha2?: string | null;
  /** The coordinates of a chosen place. Typed addresses have none, and those of a stored place can be null. */
  coordinates?: { lat: number | null; lng: number | null } | null;
  /** The id of the saved address, if the user chose one. */
  deliveryPointId?: number | null;
}

type Place = Partial<GeocodedFeature>;

/** Returns the house number and street of a place, or undefined for a larger place such as a town. */
function getAddressFromFeature({ id, address, text, properties, context }: Place): string | undefined {
  if (id?.startsWith('address')) return [address, text].filter(Boolean).join(' ');
  return properties?.address || context?.find((part) => part.id.startsWith('address'))?.text;
}

/** Empty parts are null: for undefined, the form would restore the initial value. */
export function getFormattedLocationFromPlace(place: Place): FormattedLocation {
  const [lng, lat] = place.geometry?.coordinates ?? [];
  return {
    address: getAddressFromFeature(place) ?? null,
    postalCode: getPostalCodeFromFeature(place) ?? null,
    city: getCityFromFeature(place) ?? null,
    countryName: getCountryFromFeature(place) ?? null,
    countryAlpha2: getCountryAlpha2FromFeature(place) ?? null,
    coordinates: lat === undefined || lng === undefined ? null : { lat, lng },
    deliveryPointId: place.deliveryPointId ?? null,
  };
}

/**
 * Returns the values to prefill when the user switches to typing. Coordinates and the saved address are removed,
 * because they would no longer match.
 */
export function getTypedLocation(location: FormattedLocation | null | undefined): FormattedLocation {
  const { address, postalCode, city, countryName, countryAlpha2 } = location ?? {};
  const country = countryAlpha2 || getCountryCodeFromName(countryName ?? '');
  return {
    address: address ?? null,
    postalCode: postalCode ?? null,
    city: city ?? null,
    // Keep a country that the list does not offer, such as Monaco.
    countryName: findCountry(country)?.name ?? countryName ?? null,
    countryAlpha2: country.toLowerCase() || null,
    coordinates: null,
    deliveryPointId: null,
  };
}

/** Converts a saved address to a place like those of the search. */
export function createFeatureFromDeliveryPoint(deliveryPoint: DeliveryPoint) {
  const { geo_point: point } = deliveryPoint;
  const address = [point.street_number, point.street_name].filter(Boolean).join(' ');
  const context = [
    { id: 'address', text: address },
    { id: 'postcode', text: point.postal_code ?? '' },
    { id: 'place', text: point.city ?? '' },
    { id: 'region', text: point.region ?? '' },
    { id: 'country', text: point.country_name ?? '', short_code: point.country_alpha2 ?? undefined },
  ];
  return {
    type: 'Feature',
    id: `${point.lat}-${point.lng}`,
    geometry: { type: 'Point', coordinates: [point.lng, point.lat] },
    place_name: getPlaceNameFromDeliveryPoint(deliveryPoint),
    context: context.filter(({ text, short_code }) => text || short_code),
    ...(address && { address }),
    deliveryPointId: deliveryPoint.id,
  } satisfies Place;
}
