import type { GeocodedFeature } from '@/api/records/geocodedFeature';

type PlaceKind = 'country' | 'place' | 'postcode';

/** Places that the app creates have only some of the fields. */
type NamedPlace = Partial<GeocodedFeature>;

/** Returns the part of a place that is of this kind: the place itself, or an entry of its context. */
function findPart({ id, text, properties, context = [] }: NamedPlace, kind: PlaceKind) {
  if (id?.startsWith(kind)) return { text, short_code: properties?.short_code };
  return context.find((part) => part.id?.startsWith(kind));
}

export function getCityFromFeature(place: NamedPlace): string | undefined {
  return findPart(place, 'place')?.text;
}

export function getPostalCodeFromFeature(place: NamedPlace): string | undefined {
  return findPart(place, 'postcode')?.text;
}

export function getCountryFromFeature(place: NamedPlace): string | undefined {
  return findPart(place, 'country')?.text;
}

/** Returns a code in lower case, such as "fr". */
export function getCountryAlpha2FromFeature(place: NamedPlace): string | undefined {
  return findPart(place, 'country')?.short_code?.toLowerCase();
}

/** Whether the place is a geocoding result, not a typed address. */
export function isFeatureFullyGeocoded(place: unknown): place is GeocodedFeature {
  const id = (place as Partial<GeocodedFeature> | null | undefined)?.id;
  return typeof id === 'string' && id !== '';
}

export function hasPosition({ geometry }: GeocodedFeature): boolean {
  return geometry?.coordinates?.length >= 2;
}

/** Whether the place has everything that a pickup address needs. */
export function isFeatureHasEnoughData(place: GeocodedFeature): boolean {
  return Boolean(
    hasPosition(place) &&
    isFeatureFullyGeocoded(place) &&
    getPostalCodeFromFeature(place) &&
    getCityFromFeature(place) &&
    (getCountryFromFeature(place) || getCountryAlpha2FromFeature(place)),
  );
}
