import type { GeocodingOptions } from '@/api/endpoints/geocoding';
import { mapboxClient } from '@/api/mapboxClient';
import type { GeocodedFeatures } from '@/api/records/geocodedFeature';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { WithQueryOptions } from '../queryOptions';

interface ReverseGeocodingArguments {
  coords: { longitude: number; latitude: number };
  reverseGeocodingOptions?: GeocodingOptions;
}

export const USE_REVERSE_GEOCODING_QUERY_KEY = 'USE_REVERSE_GEOCODING';

export async function queryReverseGeocoding({
  coords: { longitude, latitude },
  reverseGeocodingOptions: options,
  t,
}: ReverseGeocodingArguments & WithTranslation): Promise<GeocodedFeatures> {
  log('queryReverseGeocoding', 'Fetching reversed geocoding results...', { longitude, latitude });
  const response = await mapboxClient.endpoints.geocoding.reverseGeocoding({
    longitude,
    latitude,
    ...(options && { options }),
  });
  const places = unwrap(response, t);
  log('queryReverseGeocoding', 'Received reversed geocoding results.');
  return places;
}

export function useReverseGeocoding({ options, ...position }: ReverseGeocodingArguments & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_REVERSE_GEOCODING_QUERY_KEY, position],
    queryFn: () => queryReverseGeocoding({ ...position, t }),
    ...options,
  });
}
