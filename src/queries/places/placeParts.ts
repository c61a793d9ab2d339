import type { GeocodedFeature } from '@/api/records/geocodedFeature';

type PlaceKind = 'country' | 'place' | 'postcode';

/** Forms also hold places that the app has made, with the parts that it knows. */
type NamedPlace = Partial<GeocodedFeature>;

/** The part of an address that is of a kind: the place itself, or the one of those around it. */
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

/** In small letters: "fr". */
export function getCountryAlpha2FromFeature(place: NamedPlace): string | undefined {
  return findPart(place, 'country')?.short_code?.toLowerCase();
}

/** Tells a place that the search has found from an address that somebody has typed. */
export function isFeatureFullyGeocoded(place: unknown): place is GeocodedFeature {
  const id = (place as Partial<GeocodedFeature> | null | undefined)?.id;
  return typeof id === 'string' && id !== '';
}

export function hasPosition({ geometry }: GeocodedFeature): boolean {
  return geometry?.coordinates?.length >= 2;
}

/** Whether a parcel can be fetched there. */
export function isFeatureHasEnoughData(place: GeocodedFeature): boolean {
  return Boolean(
    hasPosition(place) &&
    isFeatureFullyGeocoded(place) &&
    getPostalCodeFromFeature(place) &&
    getCityFromFeature(place) &&
    (getCountryFromFeature(place) || getCountryAlpha2FromFeature(place)),
  );
}
