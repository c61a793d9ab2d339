import type { MapboxType } from '../enumerations/geocoding';
import type { GeocodedFeatures } from '../records/geocodedFeature';
import { defineEndpoints } from '../transport/defineEndpoints';
import { addMonitor, addRequestTransform } from '../transport/fetchHooks';
import { createHeaderStore } from '../transport/headers';
import type { ClientConfig, RequestOptions } from '../transport/types';

export function createMapboxClient({ token, ...config }: ClientConfig & { token: string }) {
  const headerStore = createHeaderStore(config.baseOptions?.headers);

  return {
    endpoints: {
      geocoding: createGeocodingEndpoints(token)({ ...config, getHeaders: headerStore.getHeaders }),
    },
    instance: { ...headerStore, addMonitor, addRequestTransform },
  };
}

/** ISO 3166 codes of the countries where Velmaro delivers. */
const GEOCODING_COUNTRIES = ['FR', 'BE', 'DE', 'CH', 'HU', 'ES', 'GB', 'NL', 'IT', 'PT', 'LU', 'MC'].join();

const GEOCODING_DEFAULT_TYPES = [
  'postcode',
  'district',
  'place',
  'locality',
  'neighborhood',
  'address',
  'poi',
] as const satisfies MapboxType[];

const FORWARD_GEOCODING_DEFAULTS = Object.freeze({
  autocomplete: true,
  limit: 5,
  language: 'fr-FR',
  types: GEOCODING_DEFAULT_TYPES,
  country: GEOCODING_COUNTRIES,
});

const REVERSE_GEOCODING_DEFAULTS = Object.freeze({
  limit: 1,
  language: 'fr-FR',
  types: GEOCODING_DEFAULT_TYPES,
  country: GEOCODING_COUNTRIES,
});

export interface GeocodingOptions {
  autocomplete?: boolean;
  limit?: number;
  language?: string;
  types?: readonly MapboxType[];
  country?: string;
}

const createGeocodingEndpoints = (token: string) =>
  defineEndpoints(({ get }) => ({
    forwardGeocoding: (
      { search, options }: { search: string; options?: GeocodingOptions },
      requestOptions?: RequestOptions,
    ) =>
      get<GeocodedFeatures>(`/geocoding/v5/mapbox.places/${encodeURIComponent(search)}.json`, {
        payload: buildQuery(token, { ...FORWARD_GEOCODING_DEFAULTS, ...options }),
        options: requestOptions,
      }),

    reverseGeocoding: (
      { longitude, latitude, options }: { longitude: number; latitude: number; options?: GeocodingOptions },
      requestOptions?: RequestOptions,
    ) =>
      get<GeocodedFeatures>(`/geocoding/v5/mapbox.places/${longitude},${latitude}.json`, {
        payload: buildQuery(token, { ...REVERSE_GEOCODING_DEFAULTS, ...options }),
        options: requestOptions,
      }),
  }));

/** The service expects its place types as one comma-separated value, unlike other lists. */
function buildQuery(token: string, { types = GEOCODING_DEFAULT_TYPES, ...options }: GeocodingOptions) {
  return { access_token: token, ...options, types: types.join() };
}
