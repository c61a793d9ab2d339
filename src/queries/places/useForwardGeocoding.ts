import type { GeocodingOptions } from '@/api/endpoints/geocoding';
import { mapboxClient } from '@/api/mapboxClient';
import type { GeocodedFeatures } from '@/api/records/geocodedFeature';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useQuery } from '@tanstack/react-query';
import type { WithQueryOptions } from '../queryOptions';
import { hasPosition, isFeatureHasEnoughData } from './placeParts';

interface ForwardGeocodingArguments {
  search: string;
  forwardGeocodingOptions?: GeocodingOptions;
}

export const USE_FORWARD_GEOCODING_QUERY_KEY = 'USE_FORWARD_GEOCODING';

export async function queryForwardGeocoding({
  search,
  forwardGeocodingOptions: options,
  t,
}: ForwardGeocodingArguments & WithTranslation): Promise<GeocodedFeatures> {
  log('queryForwardGeocoding', 'Fetching forwarded geocoding results...', { search });
  const response = await mapboxClient.endpoints.geocoding.forwardGeocoding({
    search,
    ...(options && { options }),
  });
  const places = unwrap(response, t);
  log('queryForwardGeocoding', 'Received forwarded geocoding results.');
  return places;
}

/** `requirePreciseAddress` is not part of the key: the cache holds all results, and `select` filters them. */
export function useForwardGeocoding({
  requirePreciseAddress,
  options,
  ...search
}: ForwardGeocodingArguments & { requirePreciseAddress?: boolean } & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_FORWARD_GEOCODING_QUERY_KEY, search],
    queryFn: () => queryForwardGeocoding({ ...search, t }),
    select: (result) => filterLocations(result, requirePreciseAddress),
    ...options,
  });
}

/** Removes the places that cannot be chosen. */
export function filterLocations<Result extends GeocodedFeatures | undefined>(
  result: Result,
  requirePreciseAddress = false,
): Result {
  if (!result?.features) return result;
  return {
    ...result,
    features: result.features.filter(requirePreciseAddress ? isFeatureHasEnoughData : hasPosition),
  };
}
