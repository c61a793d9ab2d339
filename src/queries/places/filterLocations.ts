import type { GeocodedFeatures } from '@/api/records/geocodedFeature';
import { hasPosition, isFeatureHasEnoughData } from './placeParts';

/** Leaves out the places that cannot be chosen. */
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
